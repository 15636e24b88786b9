using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Wants to sleep after closing time. Who wakes it up sees it throw a pillow: see <see cref="Shop.PillowFight"/>.</summary>
[Resource("Arenas/SleepingBear")]
sealed class SleepingBear : Template
{
    /// <summary>It is as large as a bear beside a toy.</summary>
    const float Size = 1.36f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<SleepingBearModel>().Stand();
        look.LocalScale = new(Size);
        return new(name)
        {
            look,
            new("solid", at: new Vector3(0, 0, -0.7f) * Size) { new Obstacle { Size = new Vector3(4.8f, 2.6f, 6.2f) * Size }, new Fragile { Hits = 3, HeedsPlayersOnly = true }.As(out var plush) },
            new Sleeper
            {
                Plush = plush, Back = look.Part(SleepingBearModel.Back), Belly = look.Part(SleepingBearModel.Belly), Head = look.Part(SleepingBearModel.Head),
                Arm = look.Part(SleepingBearModel.Arm), Eyes = look.Part(SleepingBearModel.Eyes),
            },
        };
    }
}
