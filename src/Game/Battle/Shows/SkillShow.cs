using Game.Ai;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Scenery;
using Game.Combat;
using Mode = Game.Battle.Shows.AutoPlayStep.ControlMode;

namespace Game.Battle.Shows;

/// <summary>
/// The stage of a toy theatre, on which a tank shows what it can. One derives from it for each tank, and writes what happens between the rise and the fall of
/// the curtain: a plain shot is not enough, and its skill is.
/// <code>
/// [Resource("Game_SHOW_T1")]
/// sealed class T1Show() : SkillShow(TankType.T1)
/// {
///     protected override SceneObject[] Steps => [Move('a'), Fire('e'), FirstSkill('e', says: "show_T1"), Move('b')];
/// }
/// </code>
/// </summary>
public abstract class SkillShow(TankType hero) : CastScene
{
    /// <summary>Seconds until the curtain rises, for which one enjoys the end, and that the curtain takes to fall.</summary>
    const float Hush = 0.3f, Applause = 2.2f, Fall = 1.1f;

    /// <summary>All stages have these places: the hero comes from @, and e is his partner.</summary>
    const string Places = "abcdefghijklm";

    protected const string Open =
        """
        ............
        ........j...
        ....c..d....
        ..@.amb.e.h.
        ........i...
        ....f..g..k.
        ........l...
        ............
        """;

    /// <summary>A piece of scenery stands before the enemy: so a plain shot is not enough.</summary>
    protected const string Walled =
        """
        ............
        ........j...
        ....c..d....
        ..@.ambse.h.
        .......si...
        ....f..g..k.
        ........l...
        ............
        """;

    readonly List<UiObject> captions = [];

    protected sealed override BattleMap Ground => field ??= new(Stage)
    {
        Marks = Places,
        Theme = new() { Draw = static map => new StageModel(map), Softness = 0, Table = Color.Hex(0x5A3A3C) },
    };

    /// <summary>The stage as one sees it from above; see <see cref="BattleMap"/>.</summary>
    protected virtual string Stage => Walled;

    /// <summary>The hit points of the enemy, if he does not fall at the first hit.</summary>
    protected virtual int? Toughness => null;

    /// <summary>Whether the enemy fires, too.</summary>
    protected virtual bool IsUnderFire => false;

    /// <summary>What happens, one after the other.</summary>
    protected abstract SceneObject[] Steps { get; }

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Charmed(Player(yaw: 90, hero), IsSafe), ['e'] = IsUnderFire ? With(Foe(Toughness), static () => new FiresAtHero()) : Foe(Toughness),
    };

    /// <summary>Whether nothing can hurt the hero any more.</summary>
    protected virtual bool IsSafe(NetTankBody hero) => true;

    protected sealed override void Furnish(SceneObject scene)
    {
        captions.Clear(); // those of the last time hang in another scene
        scene.Add(new SceneObject("rules") { new MissionMode() });
        scene.Add(new SceneObject(Heroes) { new PlayerTankSetter { dontAddController = true } });
        scene.Add(new SceneObject(Enemies) { new EnemyTanksSetter { Team = 2 } });
        scene.Add(new SceneObject(Others));
        Gather(scene);
        var curtain = StageCurtain.Build(out var motion);
        scene.Add(new SceneObject("show")
        {
            new AutoPlayStepRoot(),
            new("rise") { new AutoPlayStep { controlMode = Mode.Idle, delay = Hush, closeIntroText = motion } },
            Steps,
            new("fall") { new AutoPlayStep { controlMode = Mode.Idle, delay = Applause, openIntroText = motion } },
            new("end") { new AutoPlayStep { controlMode = Mode.GameOver, delay = Fall } },
        });
        scene.Add(new SceneObject("stalls") { new StallsView { Partners = scene.Find(Enemies)! } });
        if (!Config.activateFX)
            return;
        scene.Add(curtain);
        scene.Add(new UiObject("captions") { new Canvas(), GestureHints.Build(), captions });
    }

    /// <summary>Somebody on the hero's side. He stands still, and nothing can hurt him either.</summary>
    protected static Role Friend() => Charmed(new(Others, static () => BattleMap.Draft(ResourcePath.TankRoot + TankType.E2, 90)), static _ => true);

    /// <summary>Somebody for whom all this is played. He stands still.</summary>
    /// <param name="hp">The usual one falls at the first hit.</param>
    protected static Role Foe(int? hp = null) => new(Enemies, () =>
    {
        var tank = BattleMap.Draft(ResourcePath.TankRoot + TankType.E1, 270);
        if (hp is { } points)
            tank.Add(new Sturdy { Hp = points });
        return tank;
    });

    /// <param name="goesOn">Whether the next step begins on the way.</param>
    /// <param name="seconds">For which it drives, if it need not arrive.</param>
    protected SceneObject Move(char to, float delay = 0, bool goesOn = false, float seconds = 0) => Move(Middle(to), delay, goesOn, seconds);

    /// <inheritdoc cref="Move(char, float, bool, float)"/>
    protected SceneObject Move(Vector3 to, float delay = 0, bool goesOn = false, float seconds = 0) => Step(Mode.Move, to, null, delay, goesOn: goesOn, seconds: seconds);

    protected SceneObject Fire(char at, float delay = 0.3f) => Fire(Middle(at), delay);
    protected SceneObject Fire(Vector3 at, float delay) => Step(Mode.Fire, at, null, delay);

    /// <param name="says">The key of what one reads meanwhile.</param>
    protected SceneObject FirstSkill(char at, [TextKey] string? says = null, float delay = 0.5f) => Step(Mode.FirstSkill, at, says, delay);

    /// <inheritdoc cref="FirstSkill"/>
    protected SceneObject SecondSkill(char at, [TextKey] string? says = null, float delay = 0.5f) => Step(Mode.SecondSkill, at, says, delay);

    /// <summary>Nothing happens for so many seconds: one enjoys what one sees.</summary>
    protected SceneObject Rest(float seconds) => Step(Mode.Idle, '@', null, seconds);

    /// <summary>The Bombard has turned its barrel there when the next step begins.</summary>
    protected SceneObject Turn(char to) => Step(Mode.ItalianCannonLockPos, Middle(to) + new Vector3(0, 0.8f, 0), null, 0);

    protected SceneObject Row(Mode stroke) => Step(stroke, '@', null, 0);

    protected SceneObject Combo(string keys, char at) => Step(Mode.KongFuComboKey, at, null, 0.2f, keys);

    /// <summary>On the side of team 1.</summary>
    static Role Charmed(Role role, Func<NetTankBody, bool> holds) => role.Fitted(tank =>
    {
        tank.Get<NetTankBody>().teamID = 1;
        tank.Add(new CharmedLife { Holds = holds });
    });

    SceneObject Step(Mode mode, char at, [TextKey] string? says, float delay, string keys = "") => Step(mode, Middle(at), says, delay, keys);

    SceneObject Step(Mode mode, Vector3 at, [TextKey] string? says, float delay, string keys = "", bool goesOn = false, float seconds = 0)
    {
        VController? words = null;
        says ??= captions.Count == 0 ? $"{hero}Desc" : null; // who it is comes first
        if (says != null)
            captions.Add(ShowCaption.Build(says, out words));
        return new($"{mode}", at: at)
        {
            new AutoPlayStep
            {
                controlMode = mode, delay = delay, openIntroText = words, comboKeys = keys, enableNextStepImmediately = goesOn, maxMovementDuration = seconds,
            },
        };
    }
}
