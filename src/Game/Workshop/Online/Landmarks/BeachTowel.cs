namespace Game.Workshop.Online.Landmarks;

/// <summary>Whoever bathes in the moat has left it on the lawn.</summary>
[Resource("Arenas/BeachTowel")]
sealed class BeachTowel : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<BeachTowelModel>().Stand() };
}
