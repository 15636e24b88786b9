using Game.Combat;
using Game.Combat.Skills;
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What holds for the key of every skill, whatever that does: a new one is tried from its first day.</summary>
public sealed class SkillKeyTests
{
    /// <summary>What a tank may be up to when its player presses a key. Its other skill is null if it has but one.</summary>
    static readonly IReadOnlyDictionary<string, Action<NetTankBody, Skill?>> Plights = new Dictionary<string, Action<NetTankBody, Skill?>>
    {
        ["stands"] = static (_, _) => { },
        ["wades"] = static (_, _) => Place(new("pond", at: new(0, 0.7f, 0), layer: Layer.Water)
        {
            new BoxCollider { Size = new(40, 4, 40), Center = new(0, -2, 0), IsTrigger = true },
            new BaseWaterSurface(),
        }),
        ["lies on its side"] = static (tank, _) =>
        {
            tank.RigidBody!.IsKinematic = true;
            (tank.Object.Position, tank.Object.Rotation) = (new(0, 1, 0), Space.Turn(0, 0, 90));
        },
        ["fires"] = static (tank, _) => tank.turret!.RequestFireAt(new(0, 0.5f, 6)),
        ["uses its other skill"] = static (_, other) => other?.Use(Screen.Size / 2),
    };

    static IEnumerable<TestCaseData> Cases =>
        from type in TankField.Skilled from plight in Plights.Keys from skill in new[] { 0, 1 } select new TestCaseData(type, plight, skill);

    /// <summary>He points at an enemy. What does something begins its pause.</summary>
    [GameTest, TestCaseSource(nameof(Cases))]
    public void A_key_that_shines_does_something(string type, string plight, int place)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        Scene.Active.Add(new SceneObject("camera", at: new(0, 14, 6), turn: new(90, 0, 0)) { new Camera() });
        var tank = TankField.Put(type);
        TankField.Put("E1", new(0, 0, 6), team: 2, isPlayer: false);
        battle.Frames(6 * Second); // some need a moment until they can
        Plights[plight](tank, tank.SkillAt(1 - place));
        battle.Frames(Second / 2);
        if (tank.SkillAt(place) is not { } skill)
            return;
        var shines = skill.Cooldown is { Enable: true, FinishedCD: true };
        skill.Use(Screen.Size / 2);
        battle.Frames(Second / 4);
        Assert.That(!skill.Cooldown.FinishedCD, Is.EqualTo(shines));
    }
}
