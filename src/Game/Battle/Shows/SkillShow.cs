using Game.Ai;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Scenery;
using Game.Combat.Equipment;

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
    static readonly BattleMap Stage = new(
        """
        ............
        ............
        ....c..d....
        ........e...
        ..@.a.b.....
        ....f..g....
        ............
        ............
        """)
    {
        Marks = "abcdefg",
        Theme = new() { Draw = static map => new StageModel(map), Softness = 0, Table = Color.Hex(0x5A3A3C) },
    };

    readonly List<UiObject> captions = [];

    protected override BattleMap Ground => Stage;

    /// <summary>What happens, one after the other. The last one is <see cref="GameOver"/>.</summary>
    protected abstract SceneObject[] Steps { get; }

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role> { ['@'] = Player(yaw: 90, hero), ['e'] = Foe(TankType.E1) };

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

    /// <summary>Somebody for whom all this is played. He stands still.</summary>
    protected static Role Foe(TankType type, float yaw = 270, int hp = 2600) => new(Enemies, () =>
    {
        var tank = BattleMap.Draft(ResourcePath.TankRoot + type, yaw);
        tank.Get<TankPropertySetter>().setHp = hp;
        return tank;
    });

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

    protected SceneObject GameOver() => Step(AutoPlayStep.ControlMode.GameOver, '@', null, 2.5f);

    SceneObject Step(AutoPlayStep.ControlMode mode, char at, [TextKey] string? says, float delay, string keys = "")
    {
        VController? words = null;
        says ??= captions.Count == 0 ? $"{hero}Desc" : null; // who it is comes first
        if (says != null)
            captions.Add(ShowCaption.Build(says, out words));
        return new($"{mode}", at: Middle(at)) { new AutoPlayStep { controlMode = mode, delay = delay, openIntroText = words, comboKeys = keys } };
    }
}
