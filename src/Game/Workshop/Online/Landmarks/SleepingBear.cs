using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Sleeps after closing time, whatever goes on round it.</summary>
[Resource("Arenas/SleepingBear")]
sealed class SleepingBear : Template
{
    /// <summary>It is as large as a bear beside a toy.</summary>
    const float Size = 1.5f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<SleepingBearModel>().Stand();
        look.LocalScale = new(Size);
        return new(name)
        {
            look,
            new Breathing { Belly = look.Part(SleepingBearModel.Belly), Head = look.Part(SleepingBearModel.Head) },
            new("solid", at: new Vector3(0, 0, -0.7f) * Size) { new Obstacle { Size = new Vector3(3.7f, 2.6f, 5.8f) * Size } },
        };
    }

    sealed class Breathing : Component
    {
        /// <summary>Radians per second; how much larger its belly gets; and how far its head sinks, in degrees.</summary>
        const float Pace = 1.5f, Depth = 0.045f, Nod = 4;

        public required SceneObject Belly { get; init; }
        public required SceneObject Head { get; init; }

        protected override void OnUpdate()
        {
            var breath = MathF.Sin((float)Time.Now * Pace);
            Belly.LocalScale = new(1 + Depth * breath);
            Head.LocalRotation = Space.Turn(Nod * breath, 0);
        }
    }
}
