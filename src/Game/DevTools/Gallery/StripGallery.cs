/*
 * Puts eight tanks of two teams on one map, under the camera rig and health strips of battles.
 * Tank makes each from a StripActor, which holds the values, and a model that is only its look.
 * Build collects six of the actors and gives them to a StripRehearsal, while the E4 and the E9 far
 * behind are left out of it. The name of the scene decides which kind of strip all the actors get.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Combat.Turrets;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.E1;
using Game.Tanks.E10;
using Game.Tanks.E2;
using Game.Tanks.E4;
using Game.Tanks.E5;
using Game.Tanks.E7;
using Game.Tanks.E9;
using Game.Tanks.Kit;
using Game.Tanks.T1;

namespace Game.DevTools.Gallery;

/// <summary>
/// Six tanks in a crowd, one behind a wall and one on a hill, as the battle camera sees them, hit and repaired and hampered all the time: can one still
/// read their strips? Once as battles have them, and once as they lie in the scene.
/// </summary>
[Resource("Gallery/Strips")]
[Resource("Gallery/StripsInScene")]
public sealed class StripGallery : Template
{
    static readonly BattleMap Map = new(
        """
        BB..........*..
        .....BB.n......
        ........B......
        .....:::.......
        ....::::.....*.
        .T..:::........
        ....::.........
        ...........SS..
        """);

    protected override SceneObject Build(string name)
    {
        // Any name but "Strips" chooses StripInScene. Null leaves Strip unset, so a renamed
        // resource would change what is shown.
        var strip = name == "Strips" ? null : nameof(StripInScene);
        // The rehearsal must come after the tanks, because its list reads the out variables that
        // their calls assign.
        return new(name)
        {
            Template.Draft("System/CameraRig"),
            Map.Build(),
            Template.Draft("System/HealthStrips"),
            Tank<E1Model>("Otto_88", strip, team: 1, at: new(0, 0, -0.6f), yaw: 8, level: 4, ai: 0, out var own),
            Tank<E5Model>("Nova", strip, team: 1, at: new(-1.6f, 0, -0.8f), yaw: -6, level: 3, ai: 0, out var friend),
            Tank<E2Model>("", strip, team: 1, at: new(-1.2f, 0, 1.7f), yaw: 110, level: 1, BTAILevel.Simple, out var helper),
            Tank<T1Model>("小虎队长", strip, team: 2, at: new(1.1f, 0, 1.5f), yaw: 200, level: 2, ai: 0, out var foe),
            Tank<E10Model>("Robot", strip, team: 2, at: new(2.1f, 0, -0.3f), yaw: 300, level: 4, BTAILevel.Crazy, out var boss),
            Tank<E7Model>("MisfireLeopard", strip, team: 2, at: new(3.2f, 0, 2.1f), yaw: 240, level: 3, BTAILevel.Chasing, out var last),
            Tank<E4Model>("", strip, team: 2, at: new(-4.2f, 0, 8.8f), yaw: 170, level: 1, BTAILevel.Simple, out _),
            Tank<E9Model>("Ann", strip, team: 2, at: new(3, 1.1f, 10), yaw: 190, level: 2, ai: 0, out _),
            new StripRehearsal { Tanks = [own, friend, helper, foe, boss, last] },
        };
    }

    /// <summary>
    /// T chooses the model alone, so name, level and team come from the arguments. The team also
    /// decides the colour, the armor (60 for team 1, 120 for team 2) and whether the tank counts as
    /// fully upgraded, which only team 1 does. A literal 0 converts to BTAILevel without a cast,
    /// and Build passes it for the tanks to which it gives no named level.
    /// </summary>
    static SceneObject Tank<T>(string name, string? strip, int team, Vector3 at, float yaw, int level, BTAILevel ai, out StripActor tank)
        where T : TankModel, new() =>
        new(name, at, turn: new(0, yaw, 0))
        {
            new NetObject(),
            new StripActor
            {
                nickName = name, Strip = strip, teamID = team, controledByPlayer = false, invincible = false, armor = team * 60,
                tankBattleData = new() { tankOrigionLevel = level, fullUpgraded = team == 1 },
            }.As(out tank),
            new IdleSkill(),
            new IdleSkill(),
            new TankPropertySetter { btaiLevel = ai },
            new("turret") { new BaseTurret() },
            Model.Of<T>().Stand(team == 1 ? TeamColors.Own : TeamColors.Enemy),
        };
}
