using Game.Combat.Equipment;
using Game.Tanks.Kit;

namespace Game.Battle.Levels;

/// <summary>Makes a mouse of a small tank: it has ears, whiskers and a tail, and is called one.</summary>
sealed class MouseMask : Component
{
    /// <summary>Metres by which its strip hangs higher: one is to see its face.</summary>
    const float Ears = 1.3f;

    /// <summary>Its face, or a whole head.</summary>
    public Model Look { get; init; } = Model.Of<MouseModel>();

    /// <summary>It can look elsewhere than the tank.</summary>
    public SceneObject Face { get; private set; } = null!;

    protected override void OnCreate()
    {
        Object.FindBelow<StripPlace>()?.Drop = -Ears;
        Face = Object.FindNamed("turret")!.Parent!.Add(Look.Stand());
        Object.Get<TankPropertySetter>().setNickName = Localization.Get("enemy_mouse");
    }
}
