using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Combat.Strips;
using Game.Combat.Turrets;
using Tests.Combat.Driving;
using Tests.Net;

namespace Tests.Combat.Strips;

/// <summary>A battle with strips, seen from above: 100 pixels are a metre. Or by the camera of all battles.</summary>
sealed class StripStage : IDisposable
{
    readonly TestBattle battle = new(isHost: true);

    /// <param name="turn">That of the usual camera, in degrees.</param>
    public StripStage(float? turn = null)
    {
        if (turn is { } yaw)
            Template.Make("System/CameraRig", turn: new(0, yaw, 0));
        else
            Place(new("eye", at: new(0, 10, 0), turn: new(90, 0, 0)) { new Camera { FlatHeight = Screen.Size.Y / 100 } });
        Place(new("clock") { new TimeCDController() });
        Place(Template.Draft("System/HealthStrips"));
        battle.Frames();
    }

    public static HealthStrip StripOf(BaseLifeObject life) => Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == life);

    /// <param name="driver">How good the computer is that drives it, or null for a player.</param>
    public PlainTank Tank(int team, Vector3 at = default, BTAILevel? driver = null, Action<PlainTank>? setUp = null, SceneObject? more = null, int skills = 0)
    {
        var tank = new PlainTank { teamID = team, invincible = false, nickName = $"tank {team}", controledByPlayer = driver == null };
        setUp?.Invoke(tank);
        Put(tank, at, driver, more, skills);
        return tank;
    }

    public void Put(NetTankBody tank, Vector3 at = default, BTAILevel? driver = null, SceneObject? more = null, int skills = 0)
    {
        var tree = new SceneObject("tank", at) { new NetObject(), tank, new HealthColor(), new("turret") { new BaseTurret() } };
        for (var i = 0; i < skills; i++)
            tree.Add(new NotedSkill($"{i}"));
        Scene.Active.Add(tree);
        if (driver is { } level)
            tank.Object.Add(new TankPropertySetter { btaiLevel = level });
        if (more != null)
            tank.Object.Add(more);
        Network.Spawn(tank.Object);
        Frames();
    }

    /// <summary>Gives a tank to the player at this device.</summary>
    public void Drive(NetTankBody tank)
    {
        Network.SetPlayer(Network.Clients[0], tank.Object);
        Frames();
    }

    public void Frames(int count = 1) => battle.Frames(count);

    public void Seconds(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
            battle.Frames();
    }

    public void Dispose() => battle.Dispose();
}
