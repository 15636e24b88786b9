namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>The night light on its cart.</summary>
[Resource("Levels/WindUpLamp")]
sealed class WindUpLamp : Template
{
    /// <summary>Kilograms: a tank can push it.</summary>
    const float Mass = 1.2f;

    /// <summary>How high above the floor its light hangs, in metres: lower, it would only light its own cap.</summary>
    const float Shine = 6.5f;

    /// <summary>Of its light, and of its halo on the floor: before that one the yellow moon shines most.</summary>
    static readonly Color Warm = Color.Hex(0xFFC878), Violet = Color.Hex(0xE88CFF, 0.7f);

    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
    {
        new NetObject(),
        new Body { Mass = Mass, IsTurnLocked = true },
        new CapsuleCollider { Radius = 1, Height = 2.6f, Center = new(0, 1.3f, 0), Friction = 0 },
        new("look", scale: new(WindUpLampModel.Large)) { new SmoothMotion(), new("lamp", out var lamp) { Model.Of<WindUpLampModel>().Stand() } },
        new("light", out var light, at: new(0, Shine, 0)) { new PointLight { Color = Warm, Radius = NightLamp.Reach + Shine } },
        new("halo", out var halo, at: new(0, 0.03f, 0)) { new Decal { Color = Violet, Softness = 1, Squareness = 0 } },
        KeyMark.Build(lamp.Part("cap"), out var mark),
        new("lullaby") { new SoundSource { Sound = Lullaby.Sound, Volume = 0.5f }.As(out var music) },
        new NightLamp().As(out var life),
        new Allure(),
        new LampFace { Life = life, Look = lamp, Light = light.Get<PointLight>(), Halo = halo.Get<Decal>(), Music = music, Mark = mark },
    };
}
