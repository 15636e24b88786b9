/*
 * Checks how trigger regions turn the camera while the local player's tank passes through them.
 * Prepare builds the camera rig and the tank, and YawAt and PitchAt move the tank and read the
 * angle once the camera has settled. The camera keeps its state between readings, so their order
 * is part of each test.
 */
using Game.Combat;
using Game.Devices.Detectors;

namespace Tests.Devices;

public sealed class CameraRegionTests
{
    SceneObject tank = null!;

    [GameTest]
    public void The_camera_turns_as_the_newest_region_wants_and_back_with_the_one_that_is_left()
    {
        Prepare();
        Place(new("east", at: new(10, 0, 0), turn: new(0, 90, 0), scale: new(10)) { new RotateCameraRegion() });
        var south = Place(new("south", at: new(16, 0, 0), turn: new(0, 180, 0), scale: new(10)) { new RotateCameraRegion() });
        // x = 8 and 10 lie in the east region only, 13 in both, 18 in the south only. The tuple is
        // evaluated from left to right, so the way back from 13 to 10 checks that the older region
        // takes over again.
        Assert.That((YawAt(0), YawAt(8), YawAt(13), YawAt(10), YawAt(13)), Is.EqualTo((0, 90, 180, 90, 180)));
        Assert.That(YawAt(18), Is.EqualTo(180), "leaving the older one turns nothing");
        Assert.That(YawAt(40), Is.EqualTo(180), "outside, all stays");
        // The south region goes while the tank is outside both, and it must not keep its hold on
        // the camera.
        south.DestroyNow();
        Assert.That(YawAt(8), Is.EqualTo(90));
    }

    [GameTest]
    public void Under_a_roof_one_looks_straight_down()
    {
        Prepare();
        Place(new("sink", at: new(10, 0, 0), scale: new(10)) { new RotateCameraRegionX() });
        // Unlike the yaw, the pitch returns to 65 once the tank has left.
        Assert.That((PitchAt(8), PitchAt(30)), Is.EqualTo((89, 65)));
    }

    void Prepare()
    {
        Template.Make("System/CameraRig");
        tank = Place(new("tank") { new NetObject(), new TestTank() });
        BaseCampObject.localCampObject = tank.Get<TestTank>();
        Frames(2);
    }

    /// <summary>
    /// The remainder makes a full turn of 360 equal to 0.
    /// </summary>
    int YawAt(float x) => (int)MathF.Round(Look(x).Y) % 360;
    int PitchAt(float x) => (int)MathF.Round(Look(x).X);

    Vector3 Look(float x)
    {
        tank.Position = new(x, 0, 0);
        // The camera turns over several frames, so a reading taken at once would show an angle on
        // the way.
        Frames(40);
        return Camera.Main!.Object.Degrees;
    }

    sealed class TestTank : BaseCampObject;
}
