namespace Tests.GameServer;

/// <summary>Stands for the end of the last chapter until that is built.</summary>
[Resource("Game_SA_E8_4")]
sealed class LastLevel : Template
{
    protected override SceneObject Build(string name) => new(name);
}
