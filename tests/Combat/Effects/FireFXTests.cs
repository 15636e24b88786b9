/*
 * Checks what firing sets off around a muzzle: a kick to the camera, a light and a flame. The
 * first test puts the muzzle on a tank, with or without the stick that makes it the player's own;
 * the second uses a bare muzzle. Both call StartFX and then step frames, as the effect runs over
 * time.
 */
using Game.Combat.Driving;
using Game.Combat.Effects;
using Game.Presentation.Cameras;
using Tests.Combat.Driving;

namespace Tests.Combat.Effects;

public class FireFXTests
{
    [GameTest, TestCase(true, 1), TestCase(true, 1.5f), TestCase(false, 1)]
    public void Only_the_own_gun_kicks_the_camera(bool isOwn, float kick)
    {
        Place(Template.Draft("System/CameraRig"));
        var tank = ControlledTank.Put().Object;
        if (isOwn)
            tank.Add(new JoyStickController());
        tank.Add(new SceneObject("muzzle", turn: new(0, 90, 0)) { new FireFX { Kick = kick }.As(out var fire) });
        fire.StartFX();
        Frames(2);
        Assert.That(CameraController.instance!.Object.LocalPosition.Length(), Is.EqualTo(isOwn ? Config.recoilAmount * kick : 0).Within(0.01f));
    }

    [GameTest]
    public void Light_and_flame_are_there_for_a_moment()
    {
        var light = new PointLight();
        Place(new("muzzle") { light, new("flame", out var flame, active: false), new FireFX { light = light, lightIntensity = 3, splash = flame }.As(out var fire) });
        Frames();
        Assert.That((light.IsEnabled, flame.IsActive), Is.EqualTo((false, false)));
        fire.StartFX();
        Frames(5);
        // Five frames in, the light stands at half of its 3 and the flame still burns; seven
        // frames later both are off.
        Assert.That((light.Strength, flame.IsActive), Is.EqualTo((1.5f, true)).Using<(float, bool)>((one, other) => Math.Abs(one.Item1 - other.Item1) < 0.01f && one.Item2 == other.Item2));
        Frames(7);
        Assert.That((light.IsEnabled, flame.IsActive), Is.EqualTo((false, false)));
        fire.showSplash = false;
        fire.StartFX();
        Frames();
        Assert.That((light.IsEnabled, flame.IsActive), Is.EqualTo((true, false)));
    }
}
