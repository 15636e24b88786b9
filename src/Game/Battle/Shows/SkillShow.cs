using Game.Ai;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Scenery;
using Game.Combat;

namespace Game.Battle.Shows;

/// <summary>
/// The stage of a toy theatre, on which a tank shows what it can. One derives from it for each tank, and writes what happens:
/// <code>
/// [Resource("Game_SHOW_T1")]
/// sealed class T1Show() : SkillShow(TankType.T1)
/// {
///     protected override SceneObject[] Steps => [Move('a'), Fire('e'), FirstSkill('e', says: "show_T1"), Move('b'), GameOver()];
/// }
/// </code>
/// </summary>
public abstract class SkillShow(TankType hero) : CastScene
{
    static readonly BattleMap Open = Draw(".."), Walled = Draw("BB");

    readonly List<UiObject> captions = [];

    protected override BattleMap Ground => IsWalled ? Walled : Open;

    /// <summary>Whether a piece of scenery stands before the enemy: so a plain shot is not enough.</summary>
    protected virtual bool IsWalled => true;

    /// <summary>Whether the enemy fires, too.</summary>
    protected virtual bool IsUnderFire => false;

    /// <summary>What happens, one after the other. The last one is <see cref="GameOver"/>.</summary>
    protected abstract SceneObject[] Steps { get; }

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role> { ['@'] = Hero(), ['e'] = Foe() };

    protected sealed override void Furnish(SceneObject scene)
    {
        captions.Clear(); // those of the last time hang in another scene
        scene.Add(new SceneObject("rules") { new MissionMode() });
        scene.Add(new SceneObject(Heroes) { new PlayerTankSetter { dontAddController = true } });
        scene.Add(new SceneObject(Enemies) { new EnemyTanksSetter() });
        scene.Add(new SceneObject(Others));
        Gather(scene);
        scene.Add(new SceneObject("show") { new AutoPlayStepRoot(), Steps });
        if (Config.activateFX)
            scene.Add(new UiObject("captions") { new Canvas(), GestureHints.Build(), captions });
    }

    /// <summary>Nobody can hurt it: the story has to go on.</summary>
    Role Hero()
    {
        var player = Player(yaw: 90, hero);
        return player with
        {
            Make = () =>
            {
                var tank = player.Make();
                tank.Get<NetTankBody>().invincible = true;
                return tank;
            },
        };
    }

    /// <summary>Somebody for whom all this is played. He stands still.</summary>
    Role Foe() => new(Enemies, () =>
    {
        var tank = BattleMap.Draft(ResourcePath.TankRoot + TankType.E1, 270);
        if (IsUnderFire)
            tank.Add(new FiresAtHero());
        return tank;
    });

    static BattleMap Draw(string wall) => new(
        $"""
        ............
        ............
        ....c..d....
        .......{wall[0]}e.h.
        ..@.a.b{wall[1]}i...
        ....f..g....
        ............
        ............
        """)
    {
        Marks = "abcdefghi",
        Theme = new() { Draw = static map => new StageModel(map), Softness = 0, Table = Color.Hex(0x5A3A3C) },
    };

    protected SceneObject Move(char to, float delay = 0) => Step(AutoPlayStep.ControlMode.Move, to, null, delay);
    protected SceneObject Fire(char at, float delay = 0.3f) => Step(AutoPlayStep.ControlMode.Fire, at, null, delay);

    /// <param name="says">The key of what one reads meanwhile.</param>
    protected SceneObject FirstSkill(char at, [TextKey] string? says = null, float delay = 0.5f) => Step(AutoPlayStep.ControlMode.FirstSkill, at, says, delay);

    /// <inheritdoc cref="FirstSkill"/>
    protected SceneObject SecondSkill(char at, [TextKey] string? says = null, float delay = 0.5f) => Step(AutoPlayStep.ControlMode.SecondSkill, at, says, delay);

    /// <summary>Nothing happens for so many seconds: one enjoys what one sees.</summary>
    protected SceneObject Rest(float seconds, [TextKey] string? says = null) => Step(AutoPlayStep.ControlMode.Idle, '@', says, seconds);

    protected SceneObject Row(AutoPlayStep.ControlMode stroke) => Step(stroke, '@', null, 0.2f);

    protected SceneObject Combo(string keys, char at, [TextKey] string? says = null) => Step(AutoPlayStep.ControlMode.KongFuComboKey, at, says, 0.4f, keys);

    protected SceneObject GameOver() => Step(AutoPlayStep.ControlMode.GameOver, '@', null, 3.5f);

    SceneObject Step(AutoPlayStep.ControlMode mode, char at, [TextKey] string? says, float delay, string keys = "")
    {
        VController? words = null;
        says ??= captions.Count == 0 ? $"{hero}Desc" : null; // who it is comes first
        if (says != null)
            captions.Add(ShowCaption.Build(says, out words));
        return new($"{mode}", at: Middle(at)) { new AutoPlayStep { controlMode = mode, delay = delay, openIntroText = words, comboKeys = keys } };
    }
}
