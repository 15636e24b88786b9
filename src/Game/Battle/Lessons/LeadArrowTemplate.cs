namespace Game.Battle.Lessons;

/// <summary>The arrow that goes before the player.</summary>
[Resource("Lessons/LeadArrow")]
sealed class LeadArrowTemplate : Template
{
    static readonly Clip Hop = new Clip("hop") { IsEndless = true }.Move("arrow", [(0, default), (0.35f, new(0, 0, 0.28f)), (0.9f, default)]);

    protected override SceneObject Build(string name)
    {
        var look = LeadArrowModel.Lay();
        look.SetActive(false); // until there is somewhere to go
        return new(name) { look, new ClipPlayer { Clips = [Hop] }.As(out var hop), new LeadArrow { ani = hop, Look = look } };
    }
}
