using Game.Ai;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Equipment;

namespace Game.Battle.Chapters;

/// <summary>
/// A level: a place, and who fights there. The map shows where everybody is, and the <see cref="CastScene.Cast"/> says who.
/// <code>
/// protected override IReadOnlyDictionary&lt;char, Role> Cast => new Dictionary&lt;char, Role>
/// {
///     ['@'] = Player(yaw: 0),
///     ['a'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2400, damage: 250),
///     ['+'] = Checkpoint(yaw: 90),
///     ['?'] = Cube(),
/// };
/// </code>
/// Some want more than that all enemies go: see <see cref="Steps"/>.
/// </summary>
public abstract partial class LevelScene : CastScene
{
    /// <summary>How far one sees from a tower, in metres.</summary>
    const float TowerView = 18;

    /// <summary>One begins at an edge, and all that matters lies ahead.</summary>
    protected override float Foreground => base.Foreground - 2.5f;

    /// <summary>The light, if it is no summer morning.</summary>
    protected virtual Daylight? Sky => null;

    protected virtual bool IsSnowing => false;

    /// <summary>Whose place the player is shown before he begins; nobody's if he begins at once.</summary>
    protected virtual char? Goal => null;

    /// <summary>What marks the way that the arrow shows, if that is not the shortest.</summary>
    protected virtual char? Detour => null;

    /// <summary>By how much enemies are stronger than written: what players have added to their tanks by then.</summary>
    protected virtual float Strength => 1;

    protected virtual BaseGamePlayMode Rules => new MissionMode { HasSteps = Steps.Length > 0 };

    protected override void Furnish(SceneObject scene)
    {
        if (Sky is { } sky)
            scene.Add(sky);
        if (IsSnowing)
            scene.Add(new SceneObject("snowfall") { new Snowfall() });
        scene.Add(new SceneObject("rules") { Rules });
        scene.Add(new SceneObject(Heroes) { new PlayerTankSetter() });
        scene.Add(new SceneObject(Enemies) { new EnemyTanksSetter(), new GameOverDetector(), new Scout(), new ReadingTime() });
        scene.Add(new SceneObject(Others) { new SceneObject("trail") { new TrailArrow { Detour = Detour is { } mark ? [.. PlacesOf(mark).OrderBy(static place => place.Z)] : [] } } });
        Gather(scene);
        foreach (var enemy in scene.Find(Enemies)!.FindAllBelow<TankPropertySetter>(inactive: true))
            (enemy.setHp, enemy.setShellDamage) = ((int)MathF.Round(enemy.setHp * Strength), (int)MathF.Round(enemy.setShellDamage * Strength));
        AddSteps(scene);
        if (Goal is { } goal)
            scene.Add(new SceneObject("opening", at: Middle(goal)) { new OpeningView() });
    }

    /// <summary>A tank that has to go. The player of a new E1 does 785 points of damage with a shot, and takes 3000.</summary>
    /// <param name="mind">Who drives it.</param>
    /// <param name="view">How far it sees, in metres: as far as the player, whose picture reaches 16 m to each side.</param>
    /// <param name="speed">Metres per second, unless its driver knows better.</param>
    protected static Role Enemy(TankType type, BTAILevel mind, float yaw, int hp, int damage, float view = 15, float speed = 2.5f) => new(Enemies, () =>
    {
        var tank = BattleMap.Draft(ResourcePath.TankRoot + type, yaw);
        var numbers = tank.Get<TankPropertySetter>();
        (numbers.btaiLevel, numbers.setNickName) = (mind, Localization.Get(type.ToString()));
        (numbers.setHp, numbers.setShellDamage, numbers.setTurretViewDistance, numbers.setSpeed) = (hp, damage, view, speed);
        tank.Add(new Telltale());
        return tank;
    });

    /// <summary>The same, but it waits in hiding until the player comes near, or until somebody wakes its gang.</summary>
    /// <param name="range">How near he may come, in metres; 0 if it leaves that to the others.</param>
    /// <param name="after">Seconds after which it comes anyway; 0 if it does not.</param>
    /// <param name="breath">Seconds for which it leaves the player in peace when nobody else is left.</param>
    protected static Role Hidden(Role enemy, string gang, float range = 0, float after = 0, float breath = 0) =>
        With(enemy, () => new Lurking { Gang = gang, Range = range, Patience = after, Breath = breath });

    /// <summary>
    /// The same as an event: it has tricks of its own (<see cref="Temper"/>), and repairs itself while the player is away. He has to beat it in one go,
    /// more or less.
    /// </summary>
    protected static Role Boss(Role enemy) => With(With(enemy, static () => new Mends()), static () => new Temper());

    /// <summary>The same on a <see cref="WatchtowerModel"/> that the map shows there. It stays there until the tower falls.</summary>
    protected static Role OnTower(Role enemy) => enemy.Fitted(static tank =>
    {
        tank.LocalPosition += new Vector3(0, WatchtowerModel.Height, 0);
        var numbers = tank.Get<TankPropertySetter>();
        (numbers.setSpeed, numbers.setTurretViewDistance) = (0, TowerView);
        tank.Get<Telltale>().Aiming = 0.8f;
    });

    /// <summary>Who has driven into it comes back there.</summary>
    /// <param name="yaw">Where he then looks.</param>
    /// <param name="width">Metres across.</param>
    /// <param name="length">Metres along the way that he looks.</param>
    /// <param name="aside">Metres from the middle of its cell to that of the way.</param>
    protected static Role Checkpoint(float yaw, float width = 9, float length = 6, float aside = 0) => new(Things, () =>
    {
        var marks = Model.Of<CheckpointModel>().Stand();
        return new("checkpoint", at: new(aside, 0, 0), turn: new(0, yaw, 0))
        {
            marks,
            new("region", out var region, scale: new(width, 4, length)),
            new CheckpointFlags { Flags = [marks.Part("left flag"), marks.Part("right flag")] }.As(out var flags),
            new ReviveRegion { regionBox = region, Flags = flags },
        };
    });

    /// <summary>The hidden cube. Every level has one.</summary>
    protected static Role Cube() => new(Others, () => Draft("Props/BonusCube"), IsLow: true);
}
