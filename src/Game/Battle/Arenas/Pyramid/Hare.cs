using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Everybody thought that it would win. It snores a step before the finishing line, where one can hide behind it.</summary>
[Resource("Arenas/Hare")]
sealed class Hare : Template
{
    static readonly Clip Snoring = new Clip("snoring") { IsEndless = true }.Move(SnoreModel.Letters, [(0, default), (1.6f, new(0.2f, 0.5f, 0.2f)), (3.2f, default)]);

    protected override SceneObject Build(string name)
    {
        var snore = Model.Of<SnoreModel>().Stand();
        snore.Add(new ClipPlayer { Clips = [Snoring], PlaysAtOnce = true });
        return new(name) { new Obstacle { Size = new(3.6f, 2.8f, 4.2f) }, Lively.Stand<HareModel>(), snore };
    }
}
