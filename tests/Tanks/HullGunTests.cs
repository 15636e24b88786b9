using Game.Combat;
using Game.Combat.Damages;

namespace Tests.Tanks;

/// <summary>Four keys steer in eight directions only. So the hull aims for its player what stands in it, as a turret would.</summary>
public sealed class HullGunTests
{
    /// <summary>Over a line that delays and loses: the server must have heard how the hull stands when it fires.</summary>
    /// <param name="isOther">Whether it is in its other form, in which it turns slowly.</param>
    /// <param name="hasMouse">Whether he points at the enemy and holds the button. Else he has keys alone.</param>
    [GameTest]
    [TestCase("E7", false, false), TestCase("E7", false, true), TestCase("T40", false, true)]
    [TestCase("E9", false, false), TestCase("E9", false, true)]
    [TestCase("T80", false, false), TestCase("T80", false, true)]
    [TestCase("T80", true, false), TestCase("T80", true, true)]
    [TestCase("T100", false, false)]
    [TestCase("ItalianCannon", false, false), TestCase("ItalianCannon", true, false)]
    public void It_hits_who_stands_aside(string type, bool isOther, bool hasMouse)
    {
        const int Shots = 6;
        using var battle = TankField.Begin(type, out var driver, out var tank, isDriven: true);
        driver.Do(static () => Place(new("camera", at: new(0, 8, -8), turn: new(45, 0, 0)) { new Camera() }));
        if (isOther)
            driver.Do(static () => ((NetTankBody)BaseCampObject.localCampObject!).SkillAt(0)!.Use(default));
        PutFoe(35);
        battle.Frames(4 * Second);
        var (hits, shots, wasLoaded, hasMoved, gun) = (0, 0, true, false, tank.turret!);
        BaseLifeObject.onGotDamageInfoGlobal += Count;
        for (var frame = 0; shots < Shots && frame < 60 * Second; frame++, battle.Frames())
        {
            if (!hasMoved && shots == Shots / 2 && gun.fireCD.Readiness > 0.7f)
            {
                hasMoved = true;
                PutFoe(-60);
            }
            driver.Do(() =>
            {
                if (hasMouse)
                    Hold(frame);
                else if (frame % 20 == 0)
                    InputDevices.Press(Key.Space);
                else if (frame % 20 == 5)
                    InputDevices.Release(Key.Space);
            });
            shots += wasLoaded && !gun.fireCD.FinishedCD ? 1 : 0;
            wasLoaded = gun.fireCD.FinishedCD;
        }
        battle.Frames(2 * Second);
        BaseLifeObject.onGotDamageInfoGlobal -= Count;
        Assert.That(hits, Is.AtLeast(shots), "each shot hits");
        Assert.That(shots, Is.EqualTo(Shots));

        void Count(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker) => hits += victim != tank && attacker == tank ? 1 : 0;
    }

    /// <summary>The driver's mouse follows the enemy.</summary>
    internal static void Hold(int frame)
    {
        var foe = Scene.FindAll<NetTankBody>().First(static tank => tank.teamID == 2);
        var seen = Camera.Main!.ToScreen(foe.Object.Position + new Vector3(0, 0.5f, 0));
        InputDevices.PointAt(new(seen.X, seen.Y));
        if (frame == 0)
            InputDevices.TouchDown(0, InputDevices.Pointer);
        else
            InputDevices.TouchMove(0, InputDevices.Pointer);
    }

    /// <summary>Puts an enemy so many degrees aside, in place of the last one.</summary>
    static void PutFoe(float aside)
    {
        foreach (var last in Scene.FindAll<NetTankBody>().Where(static tank => tank.teamID == 2))
            last.Object.Destroy();
        TankField.Put("E1", Vector3.Transform(new(0, 0, 8), Space.Turn(0, aside)), team: 2, isPlayer: false).hp = 100_000;
    }
}
