using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Equipment;

namespace Game.Workshop.Guards;

/// <summary>An enemy who waits on a map.</summary>
public sealed class Construct_Tank : ConstructObject
{
    /// <summary>Of what a new tank of its kind has: an E1 falls at the third hit, or the second of an E2, and it takes an E1 nineteen to destroy the player.</summary>
    public const float Health = 0.65f, Damage = 1 / 4f, Speed = 0.65f;

    /// <summary>How far it sees, in metres.</summary>
    const float View = 11;

    /// <summary>Whoever fights on a map is in the first team or in none.</summary>
    public const int Team = 2;

    public required TankType Type { get; init; }

    bool hasCome;

    /// <summary>Whether it has come, and fights no more. The server knows.</summary>
    public bool IsBeaten => hasCome && (SubNetObject?.Get<NetTankBody>() is not { hp: > 0 } || SubNetObject.Find<TooFat>() is { IsStuck: true });

    public override void OnPutInScene()
    {
        base.OnPutInScene();
        hasCome = true;
    }

    protected override void SetUp(SceneObject part)
    {
        var isTooFat = Type == TankType.E100 && MyRoot.Blocks!.All.Any(static brick => brick.Block.IsBreakable && brick.Block.Wear.HasHole);
        SetUp(part, Type, Team, Config.maxPlayerCount + IntPos, isTooFat ? BTAILevel.Pursuing : null); // no place of a player's
        if (isTooFat)
            TooFat.Make(part, MyRoot);
        if (MyRoot.Brige is { HasTank: true })
            part.Get<BTTankController>().Courtesy = float.PositiveInfinity; // the player is to find it where it was put
    }

    /// <summary>Makes a new tank one that the computer drives on such maps.</summary>
    /// <param name="mind">How it does so; as others of its kind, unless given.</param>
    public static void SetUp(SceneObject part, TankType type, int team, int seat, BTAILevel? mind = null)
    {
        var (row, body, numbers) = (TableReader.TankPropertiesTable[(int)type], part.Get<NetTankBody>(), part.Get<TankPropertySetter>());
        (body.teamID, body.seatID, body.controledByPlayer, body.SerSetInvincible) = (team, seat, false, false);
        (numbers.setNickName, numbers.btaiLevel) = (Localization.Get($"{type}"), mind ?? MindOf(row));
        (numbers.setHp, numbers.setShellDamage) = ((int)(row.base_hp * Health), (int)(row.base_damage * Damage));
        (numbers.setSpeed, numbers.setTurretViewDistance) = (row.speed * 0.1f * Speed, View);
        part.Add(new BTTankController { Character = numbers.btaiLevel, ThinksItIsSlim = mind == BTAILevel.Pursuing });
        part.Add(new Telltale { Aiming = type == TankType.E9 ? TinOpener.Aiming : 0 });
        if (type != TankType.E9)
            return;
        part.Add(new TinOpener());
        part.Add(new Cork { IsShown = static () => NetConstructGameController.HasArrived });
    }

    /// <summary>Heavy tanks come after the player, and so does the one with nothing but fists; light ones dodge, and the others can be taken by surprise. The one
    /// without a turret stays where it was put, and looks there.</summary>
    static BTAILevel MindOf(TankPropertiesTableData tank) => tank.tank_class switch
    {
        _ when tank.id == (int)TankType.E9 => BTAILevel.Bull,
        _ when tank.id == (int)TankType.KongFuTank => BTAILevel.Chasing,
        "tc_heavy" => BTAILevel.Chasing,
        "tc_scout" => BTAILevel.DodgeFire,
        _ => BTAILevel.Simple,
    };
}
