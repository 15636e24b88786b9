using Game.Battlefield.Scenery;
using Game.Combat;
using Game.DevTools.Bouts;
using Game.Presentation.Effects;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>What scenes share in which tanks fire, and use their skills, without the rules of a battle. The viewer is in team 1.</summary>
static class Skirmish
{
    public static readonly BattleMap Meadow = new(string.Join('\n', Enumerable.Repeat("............", 9)));

    /// <summary>The ground, and what else they need.</summary>
    /// <param name="more">What some need besides.</param>
    public static IEnumerable<SceneObject> On(BattleMap map, params Component[] more) => [map.Build(), Ring.Battle([new Host(), .. more]), new("effects") { new FXPoolController() }];

    /// <summary>Sees it as battles are seen.</summary>
    public static SceneObject View() => new("camera", at: new(0, 11.8f, -5.5f), turn: new(65, 0, 0)) { new Camera { Miniature = 0.2f } };

    /// <summary>One that hits can hurt.</summary>
    public static SceneObject Tank(TankType type, int team, Vector3 at = default, float turn = 0)
    {
        var tank = Template.Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (at, Space.Turn(0, turn));
        var body = tank.Get<NetTankBody>();
        (body.teamID, body.invincible) = (team, false);
        return tank;
    }

    /// <summary>Somebody has to launch what they fire, and to decide whom it hurts.</summary>
    sealed class Host : Component
    {
        protected override void OnCreate()
        {
            BaseCampObject.localTeamID = 1;
            if (Network.Role == Role.Offline)
                Network.StartServer();
        }
    }
}
