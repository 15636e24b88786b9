namespace Game.Battle.Chapters.E3.Cats;

/// <summary>The shadow of a paw that is about to come down: large and faint at first, then small and dark.</summary>
sealed class PawShade : Component
{
    static readonly Color Dark = Color.Hex(0x1A1030);

    Decal[] pads = [];

    public static PawShade Make() => Scene.Active.Add(new SceneObject("paw shade") { new PawShade(), PawPrint.Pads(seconds: null) }).Get<PawShade>();

    protected override void OnCreate() => pads = [.. Object.FindAllBelow<Decal>()];

    /// <param name="from">The shoulder: the toes look away from it.</param>
    /// <param name="share">From 0, when it appears, to 1, when the paw is there.</param>
    public void Lie(Vector3 place, Vector3 from, float share)
    {
        (Object.Position, Object.Forward) = (place, (place - from) with { Y = 0 });
        Object.LocalScale = new(1.5f - 0.5f * Ease.Out(share));
        foreach (var pad in pads)
            pad.Color = Dark.Fade(0.25f + 0.55f * share);
    }
}
