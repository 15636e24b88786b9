using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Workshop.Online.Shop;

/// <summary>The light of the toy shop. It flickers and changes with each act; in the last one it is night, and the boss brings his own. When he is beaten, all lamps are lit.</summary>
sealed class NightShiftView : VComponent
{
    /// <summary>Seconds for which the lamps are off and on by turns when an act begins, and in which they are lit at the end.</summary>
    static readonly float[] Flicker = [0.35f, 0.15f, 0.7f];
    const float Dawn = 0.8f;

    /// <summary>Metres: how high above him his light hangs, and how far it reaches.</summary>
    const float High = 3.5f, Reach = 9;

    static readonly Color Limelight = Color.Hex(0xFFD27A);

    readonly Daylight dark = Weather.Night(), day = new();
    Daylight light = null!, last = new();
    int act;
    bool isOver;

    public required NightShift Shift { get; init; }

    protected override void OnStart()
    {
        if (!Config.activateFX)
        {
            IsEnabled = false;
            return;
        }
        (dark.SunStrength, dark.SkyStrength) = (0.35f, 0.4f);
        light = Scene.Find<Daylight>() ?? Scene.Active.Add(new Daylight());
        act = Shift.Act; // who comes late has not seen how it came to that
        light.Mix(last = LightOf(act), last, 0);
    }

    protected override void OnUpdate()
    {
        if (Shift.Act > act)
        {
            act = Shift.Act;
            if (act > 1)
                Run(Change());
            else
                After(GameInfoText.TaskTime, static () => GameTipsPool.ShowEvent(Localization.Get("shop_owl_throws"))); // one reads the task first
        }
        if (act == 3 && !isOver && PVEMode.EnemiesLeft == 0)
        {
            isOver = true;
            Run(Light());
        }
    }

    static Daylight LightOf(int act) => act switch { 2 => Weather.Lamplight(), 3 => Weather.Night(), _ => new() };

    IEnumerator<Wait> Change()
    {
        HouseSounds.Switch.PlayAt(Object.Position);
        var (next, isOff) = (LightOf(act), true);
        foreach (var seconds in Flicker)
        {
            light.Mix(isOff ? dark : last, dark, 0);
            isOff = !isOff;
            yield return Wait.Seconds(seconds);
        }
        light.Mix(last = next, next, 0);
        HouseSounds.Switch.PlayAt(Object.Position, pitch: 1.3f);
        GameTipsPool.ShowEvent(Localization.Get(act == 2 ? "shop_parcels_knock" : "shop_boss_leaps"));
        if (act == 3 && Shift.Boss is { hp: > 0 } boss)
            Crown(boss);
    }

    static void Crown(NetTankBody boss)
    {
        BattlefieldSounds.Alarm.PlayAt(boss.Object.Position, pitch: 0.6f);
        boss.Object.Part("turret").Add(new SceneObject("crown", at: new(0, 1, 0)) { Model.Of<CrownModel>().Stand() });
        boss.Object.Add(new SceneObject("limelight", at: new(0, High, 0)) { new PointLight { Color = Limelight, Strength = 3, Radius = Reach } });
    }

    IEnumerator<Wait> Light()
    {
        for (var age = 0f; age < Dawn; age += Time.Delta)
        {
            light.Mix(last, day, age / Dawn);
            yield return Wait.Frame;
        }
        light.Mix(day, day, 0);
    }
}
