using Game.Combat;
using Game.Combat.Paints;
using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.T101;

// How the mouse leaves the burning giant. What was the turret is the whole tank then.
public sealed partial class T101Tank
{
    /// <summary>Seconds for which nothing can hurt the mouse that leaps out of the fire.</summary>
    const float Escape = 0.5f;

    /// <summary>The mouse's weight, as a share of the giant's, and how much narrower it stands.</summary>
    const float Lightness = 0.3f, Breadth = 0.6f;

    static readonly TankForm Mouse = new() { Speed = 3.6f / 2.7f, TurnLimit = 90 }, Climber = Mouse with { Speed = Mouse.Speed / 2 };

    /// <summary>The giant has burnt, and the mouse is on its own.</summary>
    public event Action? onSetToMausMode;

    public MausTankState State { get; private set; }

    public bool IsMouse => State == MausTankState.MauseMode;

    /// <summary>In which no giant could turn: degrees in a step.</summary>
    public override float RotateThresholdOriginV => 10;

    /// <summary>What moves when the mouse is let out.</summary>
    public required Folding LetOut { get; init; }

    /// <summary>Server: lets the giant burn. The mouse leaps out of it.</summary>
    public void SerSetInToMausMode()
    {
        if (!Network.RequireServer() || IsMouse)
            return;
        internalInvincible = true; // its own bomb may go off
        DoEnterMausMode();
        RpcSetInToMausMode();
        AddVelocity();
        After(Escape, () => internalInvincible = false);
    }

    [ClientCall(SkipHost = true)] public partial void RpcSetInToMausMode();
    void OnRpcSetInToMausMode() => DoEnterMausMode();

    protected override void OnStart()
    {
        base.OnStart();
        if (hp <= MausModeMaxHP)
            State = MausTankState.MauseMode; // its player comes from another tank, and was as badly hit there
        if (!IsMouse)
            return;
        LetOut.Set(true);
        BeMouse();
    }

    void IWearsOut.WriteWear(PacketWriter writer) => writer.Write(IsMouse);

    void IWearsOut.ReadWear(ref PacketReader reader, float age)
    {
        reader.Read(out bool isMouse);
        State = isMouse ? MausTankState.MauseMode : MausTankState.Normal;
    }

    void DoEnterMausMode()
    {
        if (IsMouse || hp <= 0)
            return;
        State = MausTankState.MauseMode;
        GiantWreck.Leave(this);
        var seat = turret!.Object;
        (Object.Position, Object.Rotation) = (seat.Position, seat.Rotation);
        ClearMoveCatch();
        BeMouse();
        Object.FindBelow<PositionInterpolation>()?.InitStart();
        DumperBodyTrans?.Get<DamperBody>().Restart();
        LetOut.Play(true);
        onSetToMausMode.Tell();
    }

    /// <summary>From now on it is small: who joins later finds it so.</summary>
    void BeMouse()
    {
        var mouse = (T101Turret)turret!;
        var seat = mouse.Object;
        mouse.SetIntoMouseMode();
        (seat.LocalPosition, seat.LocalRotation) = (default, Quaternion.Identity);
        HideGiant(seat);
        Shrink(Object.Find("roller"));
        Form = Clings ? Climber : Mouse;
    }

    /// <summary>The giant's springs and colliders serve the mouse too.</summary>
    void Shrink(SceneObject? roller)
    {
        Object.Layer = Layer.Tank;
        roller?.SetActive(false);
        RigidBody!.Mass *= Lightness;
        RigidBody.CenterOfMass = new(0, 0, 0.2f);
        BoxCollider[] boxes = [.. Object.Components.ToArray().OfType<BoxCollider>()];
        (boxes[0].Center, boxes[0].Size) = (T101Model.Mouse.Center, T101Model.Mouse.Size);
        boxes[1].IsEnabled = false;
    }

    void HideGiant(SceneObject seat)
    {
        var stand = DumperBodyTrans!.Parent!;
        var giant = stand.FindAllBelow<ModelView>(inactive: true).FindAll(view => !view.Object.IsIn(seat));
        Object.Find<HealthColor>()?.RemoveRenderers([.. giant]);
        foreach (var view in giant)
            view.IsEnabled = false;
        foreach (var part in stand.Children) // the corners of its suspension, and the prints of its tracks
            if (part != DumperBodyTrans)
                part.LocalPosition *= Breadth;
        stand.FindBelow<Decal>()?.Size *= Breadth;
    }
}
