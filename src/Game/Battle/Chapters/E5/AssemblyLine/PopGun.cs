using Game.Combat;
using Game.Combat.RunningGear;
using Game.Combat.Sounds;

namespace Game.Battle.Chapters.E5;

/// <summary>He has no gun any more, and fires all the same: a little flag pops out.</summary>
sealed class PopGun : VComponent
{
    /// <summary>Seconds until he fires, and for which one sees the flag.</summary>
    const float Pause = 0.8f, Shown = 1.2f;

    NetTankBody tank = null!;
    SceneObject flag = null!;
    Spring pop = new(240, 11);
    bool isOut;

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        flag = Object.FindBelow<DamperBody>()!.Object.Add(new SceneObject("flag", at: new(0, 0.6f, 0), scale: default) { Model.Of<PopFlagModel>().Stand() });
        Run(Fire());
    }

    protected override void OnLateUpdate()
    {
        pop.Follow(isOut ? 1 : 0, Time.Delta);
        flag.LocalScale = new(MathF.Max(0.01f, pop.Value));
        flag.Rotation = Quaternion.Identity; // it looks at the player, whoever turns below it
    }

    protected override void OnDestroy() => flag.Alive()?.Destroy();

    IEnumerator<Wait> Fire()
    {
        while (tank.hp > 0)
        {
            yield return Wait.Seconds(Pause);
            isOut = true;
            TurretSounds.Pop.PlayAt(Object.Position, pitch: 1.6f);
            Object.FindBelow<DamperBody>()?.FireRecoil(Object.Forward);
            yield return Wait.Seconds(Shown);
            isOut = false;
        }
        Object.Remove(this);
    }
}
