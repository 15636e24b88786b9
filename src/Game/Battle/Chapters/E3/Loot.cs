using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3;

/// <summary>Lets a thief carry off the hidden cube on his roof. Nobody else can take it until he is hit: then it falls down beside him.</summary>
sealed class Loot : VComponent
{
    /// <summary>Metres: how near he must be to take it, how high he carries it, and how far it falls.</summary>
    const float Reach = 1.8f, Roof = 0.9f, Throw = 3;

    /// <summary>Seconds of a jump, and how high it goes in metres.</summary>
    const float Jump = 0.55f, Height = 2.4f;

    SceneObject? cube;
    Vector3 from, to;
    float jumped = Jump;
    bool isStolen, isLost;

    NetTankBody Thief => field ??= Object.Get<NetTankBody>();

    protected override void OnStart()
    {
        cube = Scene.Find<CubeBonus>()?.Object;
        cube?.Get<Collider>().IsEnabled = false;
        Thief.onSerGetDamageFromSource += OnGetDamage;
    }

    protected override void OnDestroy() => Thief.onSerGetDamageFromSource -= OnGetDamage;

    protected override void OnLateUpdate()
    {
        if (cube.Alive() is not { IsActive: true } loot || isLost && jumped >= Jump)
            return;
        var roof = Object.Position + new Vector3(0, Roof, 0);
        if (!isStolen && Vector3.Distance(loot.Position with { Y = 0 }, Object.Position with { Y = 0 }) < Reach)
        {
            (isStolen, from, jumped) = (true, loot.Position, 0);
            Notice.Over(Thief);
            BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.5f);
        }
        if (!isStolen)
            return;
        jumped = Math.Min(Jump, jumped + Time.Delta);
        var share = jumped / Jump;
        loot.Position = Vector3.Lerp(from, isLost ? to : roof, share) + new Vector3(0, Height * 4 * share * (1 - share), 0);
        if (isLost && share >= 1)
            loot.Get<Collider>().IsEnabled = true;
    }

    void OnGetDamage(SceneObject? source)
    {
        if (isLost || cube.Alive() is not { } loot)
            return;
        var away = Vector3.Transform(new(0, 0, Throw), Space.Turn(0, Chance.Between(0f, 360)));
        (isStolen, isLost, from, jumped) = (true, true, loot.Position, 0);
        to = NavGround.instance?.Nearest((isStolen ? Object.Position : loot.Position) + away) ?? Object.Position;
        BattlefieldSounds.Pickup.PlayAt(Object.Position);
    }
}
