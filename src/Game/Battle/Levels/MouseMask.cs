using Game.Combat.Equipment;

namespace Game.Battle.Levels;

/// <summary>Makes a mouse of a small tank: it has ears, whiskers and a tail, and is called one.</summary>
sealed class MouseMask : Component
{
    protected override void OnCreate()
    {
        Object.FindNamed("turret")!.Parent!.Add(Model.Of<MouseModel>().Stand());
        Object.Get<TankPropertySetter>().setNickName = Localization.Get("enemy_mouse");
    }
}
