using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// A steel tape that somebody pulls out across the bench, to the right. A shot at the catch of its case, and it snaps back, and takes along whoever stands beside it: they
/// come out with centimetres on their backs. A duck goes first.
/// </summary>
sealed class SteelTape : ShotTrigger
{
    /// <summary>Metres per second, back and out.</summary>
    const float Snap = 24, Pull = 30;

    /// <summary>Metres: how far aside it catches, and how far out it is for the duck.</summary>
    const float Breadth = 5, Trial = 9;

    /// <summary>How much broader its blade is than the one on a back.</summary>
    const float Broad = 1.8f;

    /// <summary>From the case to the wall from which the duck then looks on.</summary>
    static readonly Vector3 Stalls = new(-9, 2 * BattleMap.BlockHeight, 3);

    /// <summary>What it costs them, and seconds for which they blink.</summary>
    const int Blow = 1800;
    const float Dazed = 4;

    /// <summary>Metres from the first whom it brings to the mouth, and from one to the next.</summary>
    const float First = 1.6f, Next = 1.5f;

    readonly List<NetTankBody> caught = [];
    readonly List<SceneObject> blade = [];
    SceneObject hook = null!, button = null!;
    Spring press = new(300, 12);

    /// <summary>How far it is out, in metres from the middle of the case.</summary>
    float tip = Trial;

    /// <summary>How far it can be pulled out.</summary>
    public required float Length { get; init; }

    /// <summary>Stands in the way while it is out.</summary>
    public required Obstacle Wall { get; init; }

    public override bool IsReady => tip >= Length;

    /// <summary>It has snapped back, and stays there.</summary>
    public bool IsGone { get; private set; }

    /// <param name="start">Where its case lies.</param>
    /// <param name="end">Where its hook holds.</param>
    public static SceneObject From(Vector3 start, Vector3 end)
    {
        var length = end.X - start.X;
        return new("tape measure", at: start)
        {
            Model.Of<TapeCaseModel>().Stand(),
            new Obstacle { Size = TapeCaseModel.Case },
            new("blade", at: new(length / 2, 0, 0)) { new Obstacle { Size = new(length, TapeCaseModel.Height, 0.3f), IsThere = false }.As(out var wall) },
            new SteelTape { Length = length, Wall = wall },
        };
    }

    protected override void OnStart()
    {
        (hook, button) = (Object.Part("hook"), Object.Part("catch"));
        for (var from = 0f; from < Length; from += TapeBladeModel.Length)
            blade.Add(Object.Add(new SceneObject("metres") { new TapeBladeModel(blade.Count + 1).Stand() }));
        Run(TryOut());
    }

    protected override void OnHit()
    {
        IsGone = true;
        Wall.Vanish();
        Run(SnapBack());
    }

    protected override void OnLateUpdate()
    {
        press.Follow(0, Time.Delta);
        button.LocalScale = new(1, Math.Max(0.2f, 1 + press.Value), 1);
        hook.LocalPosition = new(tip, 0, 0);
        for (var i = 0; i < blade.Count; i++) // those next to the hook first: they slide into the case
        {
            var (to, left) = (tip - i * TapeBladeModel.Length, tip - i * TapeBladeModel.Length - TapeCaseModel.Mouth);
            blade[i].SetActive(left > 0);
            var length = Math.Min(left, TapeBladeModel.Length);
            (blade[i].LocalPosition, blade[i].LocalScale) = (new(to - length, 0, 0), new(Math.Max(0.01f, length / TapeBladeModel.Length), Broad, Broad));
        }
    }

    /// <summary>What it does to a duck, before it matters.</summary>
    IEnumerator<Wait> TryOut()
    {
        var duck = Object.Add(FirstDuck.Make(new(Trial + First, 0, 0), yaw: 180));
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(0.6f);
        var snap = SnapBack(isTrial: true);
        while (snap.MoveNext())
        {
            duck.LocalPosition = duck.LocalPosition with { X = Math.Min(duck.LocalPosition.X, tip + First) };
            yield return snap.Current;
        }
        Stamp(duck, height: 1.1f);
        BattlefieldSounds.Squeak.PlayAt(duck.Position);
        yield return Wait.Seconds(0.15f);
        duck.Get<FirstDuck>().HopTo(Object.Position + Stalls);
        var beat = 0f;
        for (; tip < Length; tip = Math.Min(Length, tip + Pull * Time.Step))
        {
            if ((beat += Time.Step) > 0.09f)
            {
                beat = 0;
                BattlefieldSounds.Ratchet.PlayAt(hook.Position, pitch: 1 + tip / Length);
            }
            yield return Wait.Step;
        }
        Wall.IsThere = true;
    }

    /// <param name="isTrial">Whether nobody is to be hurt yet.</param>
    IEnumerator<Wait> SnapBack(bool isTrial = false)
    {
        var reach = tip + 1;
        press.Push(-14);
        BattlefieldSounds.SteelTape.PlayAt(Object.Position);
        for (; tip > TapeCaseModel.Mouth; tip = Math.Max(TapeCaseModel.Mouth, tip - Snap * Time.Step))
        {
            foreach (var life in BaseLifeObject.LifeObjectsPool)
                if (!isTrial && life is NetTankBody { hp: > 0 } tank && !caught.Contains(tank) && tank.Object.Position - Object.Position is var way
                    && way.X > Math.Max(0, tip - 1) && way.X < reach && Math.Abs(way.Z) < Breadth)
                    caught.Add(tank);
            for (var i = 0; i < caught.Count; i++)
                caught[i].Object.Position = Object.Position + new Vector3(tip + First + Next * i, caught[i].Object.Position.Y - Object.Position.Y, 0);
            yield return Wait.Step;
        }
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.7f);
        Template.Make("Effects/Dust", at: Object.Position + new Vector3(TapeCaseModel.Mouth, 0, 0));
        CameraController.instance.Alive()?.ShakeCamera();
        foreach (var tank in caught)
        {
            Stamp(tank.Object.FindBelow<DamperBody>()?.Object ?? tank.Object, height: 1.1f);
            Foes.Hurt(tank, Blow);
            Dazzled.Blind(tank, Dazed);
        }
        caught.Clear();
    }

    /// <summary>Centimetres across his back.</summary>
    static void Stamp(SceneObject back, float height) =>
        back.Add(new SceneObject("centimetres", at: new(-0.85f, height - 0.28f, -0.15f), turn: new(55, 0, 0), scale: new(0.57f)) { new TapeBladeModel(number: 1).Stand() });
}
