using Game.Devices.Forces;

namespace Game.Devices.Platforms;

/// <summary>It lies still until somebody tells it its way.</summary>
[Resource("Devices/Platform")]
sealed class PlatformTemplate : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<PlatformModel>().Stand();
        foreach (var propeller in PlatformModel.Propellers)
            look.Part(propeller).Add(new Spinner { rotateSpeed = 900 });
        return new(name)
        {
            new Body { IsKinematic = true },
            new BoxCollider { Size = new(PlatformModel.Size, PlatformModel.Thickness, PlatformModel.Size), Center = new(0, PlatformModel.Thickness / 2, 0) },
            new("look") { new SmoothMotion(), look },
            new FloatMovePlatform(),
        };
    }
}
