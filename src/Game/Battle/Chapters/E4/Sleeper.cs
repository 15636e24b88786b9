using Game.Ai;
using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>One of the computer's tanks that sleeps where it stands. Whoever wakes it has some seconds while it blinks.</summary>
sealed class Sleeper : VComponent
{
    /// <summary>Seconds for which it blinks if light has woken it, and if a shell has.</summary>
    const float Dazzled = 5, Shaken = 1;

    NetTankBody tank = null!;
    SceneObject? snore;
    bool isAwake;

    BTTankController? Driver => Object.Find<BTTankController>();

    public void Wake(float seconds = Dazzled)
    {
        if (isAwake)
            return;
        isAwake = true;
        snore?.Destroy();
        var eyes = Eyes.Over(tank, isBlinking: true);
        After(seconds, () =>
        {
            eyes.Destroy();
            Driver?.IsEnabled = true;
        });
    }

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        tank.onSerGetDamageFromSource += OnGetDamage;
        Driver?.IsEnabled = false;
        snore = Scene.Active.Add(new SceneObject("snore", at: Object.Position) { Model.Of<SnoreModel>().Stand(), new Snore() });
    }

    protected override void OnDestroy() => tank?.onSerGetDamageFromSource -= OnGetDamage;

    void OnGetDamage(SceneObject? source) => Wake(Shaken);
}
