using Game.Devices.Forces;

namespace Game.Devices.Platforms;

/// <summary>A platform that lies still until somebody tells it its way.</summary>
[Resource("Devices/Platform")]
sealed class PlatformTemplate : Template
{
    /// <summary>How high above the deck it notices tanks, in metres.</summary>
    const float Reach = 0.5f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<PlatformModel>().Stand();
        foreach (var propeller in PlatformModel.Propellers)
            look.Part(propeller).Add(new Spinner { rotateSpeed = 900 });
        look.Part("bell").Add(new Bell().As(out var bell));
        return new(name)
        {
            new Body { IsKinematic = true },
            new BoxCollider { Size = new(PlatformModel.Size, PlatformModel.Thickness, PlatformModel.Size), Center = new(0, PlatformModel.Thickness / 2, 0) },
            new BoxCollider { Size = new(PlatformModel.Size, Reach, PlatformModel.Size), Center = new(0, PlatformModel.Thickness + Reach / 2, 0), IsTrigger = true },
            new("look") { new SmoothMotion(), look },
            new FloatMovePlatform { Bell = bell },
        };
    }
}
