namespace Game.Combat.RunningGear;

/// <summary>
/// The hull of a tank, carried by four springs above its wheels: it lifts its nose when the tank starts, dips it to stop, leans out of curves,
/// and rocks when the gun fires. It swings into a new direction after the tank has turned, and trembles while the engine runs.
/// Only what is seen moves; the tank's body stays as it is.
/// </summary>
public sealed class DamperBody : BaseBehaviour
{
    /// <summary>Metres per second that <see cref="Bump"/>, <see cref="Left"/> and <see cref="Right"/> push with.</summary>
    const float s = 1;

    /// <summary>Metres, and radians per second.</summary>
    const float Tremble = 0.004f, EnginePace = 46;

    /// <summary>How far a shot shoves the hull back, in metres, and after how many seconds it is there, and at home again.</summary>
    const float Shove = 0.1f, ShoveTime = 0.04f, ReturnTime = 0.36f;

    /// <summary>Degrees by which nobody sees it lag behind.</summary>
    const float LeastTurn = 0.1f;

    Vector3 heading, shownHeading, shove;
    double shotAt;
    float missingTurn;
    Damper? dumperFl, dumperFr, dumperBl, dumperBr;
    PositionInterpolation? posInterpolation;
    bool lastTimeMove, moved, forwardMove = true;

    /// <summary>The four corners at rest, all below one object that goes with the tank.</summary>
    public required SceneObject targetFl { get; init; }
    public required SceneObject targetFr { get; init; }
    public required SceneObject targetBl { get; init; }
    public required SceneObject targetBr { get; init; }

    /// <summary>Stiffness, mass and damping of each spring.</summary>
    public float k { get; init; } = 60;
    public float m { get; init; } = 0.5f;
    public float c { get; init; } = 5;

    /// <summary>How far a corner may sink, in metres.</summary>
    public float ylimit { get; init; } = 0.12f;

    /// <summary>Seconds in which the hull makes up for two thirds of a turn. Its tank turns at once, and so does the gun.</summary>
    public float Inertia { get; init; }

    /// <summary>Whether the way that the tank drives rocks the hull.</summary>
    public bool CtrlMoveHeadUp { get; set; } = true;

    public NetTankBody? TankBody => field.Alive() ?? (field = Object.FindAbove<NetTankBody>());

    /// <summary>The gun has fired in this direction: the hull leans back, and the tank feels it too.</summary>
    /// <param name="strength">How many times as hard as usual.</param>
    public void FireRecoil(Vector3 fireForward, float strength = 1)
    {
        if (dumperFl == null)
            return;
        var way = Object.Parent!.DirectionToLocal(fireForward);
        Lean(dumperFl);
        Lean(dumperFr!);
        Lean(dumperBl!);
        Lean(dumperBr!);
        if (Screen.IsWatched) // else the next shell would leave from farther back, for nothing
            (shove, shotAt) = (fireForward with { Y = 0 } * (-Shove * strength), Time.Now);
        TankBody?.AddRecoilForce(fireForward);

        void Lean(Damper damper) => damper.AddVec(strength * Vector3.Dot(way, damper.target.LocalPosition.Normalised()));
    }

    /// <summary>Lifts the nose, or dips it.</summary>
    public void HeadUp(bool headUp) => Push(headUp ? 1 : -1, headUp ? 1 : -1, headUp ? -1 : 1, headUp ? -1 : 1);

    /// <summary>Presses the whole hull down.</summary>
    /// <param name="strength">How many times as hard as usual.</param>
    public void Bump(float strength = 1) => Push(-s * strength, -s * strength, -s * strength, -s * strength);

    /// <summary>Lifts the left side.</summary>
    public void Left() => Push(s, -s, s, -s);

    /// <summary>Lifts the right side.</summary>
    public void Right() => Push(-s, s, -s, s);

    /// <summary>Its tank has been put to where it looks elsewhere, and nobody is to see the hull swing there.</summary>
    public void Restart() => (missingTurn, shownHeading) = (0, default);

    public override void MFixedUpdate()
    {
        if (!moved && lastTimeMove)
            HeadUp(!forwardMove);
        (lastTimeMove, moved) = (moved, false);
    }

    protected override void OnStart()
    {
        (dumperFl, dumperFr, dumperBl, dumperBr) = (Spring(true, targetFl), Spring(true, targetFr), Spring(false, targetBl), Spring(false, targetBr));
        var corners = targetFl.Parent!;
        posInterpolation = corners.FindAbove<PositionInterpolation>() ?? corners.Add(new PositionInterpolation());
        posInterpolation.onInterpolationUpdated += Swing;
        TankBody?.onMove += Drive;

        Damper Spring(bool isFront, SceneObject corner)
        {
            var damper = new Damper(isFront, corner);
            damper.SetProperty(k, m, c, ylimit);
            return damper;
        }
    }

    protected override void OnDestroy()
    {
        posInterpolation?.onInterpolationUpdated -= Swing;
        TankBody?.onMove -= Drive;
    }

    void Push(float fl, float fr, float bl, float br)
    {
        dumperFl?.AddVec(fl);
        dumperFr?.AddVec(fr);
        dumperBl?.AddVec(bl);
        dumperBr?.AddVec(br);
    }

    void Drive(Vector2 dir, bool forward)
    {
        if (!CtrlMoveHeadUp)
            return;
        if (!lastTimeMove && !moved || forward != forwardMove)
            HeadUp(forward);
        (moved, forwardMove) = (true, forward);
        Lean(TankBody!.Object.Forward);
    }

    /// <summary>The farther it turns in a step, the more.</summary>
    void Lean(Vector3 now)
    {
        var push = lastTimeMove ? Math.Clamp(Space.Angle(heading, now, Vector3.UnitY) / 90, -1, 1) * s : 0;
        heading = now;
        Push(-push, push, -push, push);
    }

    /// <summary>Turns all that is seen back by as much as it is late.</summary>
    void TurnAfterTank(SceneObject looks)
    {
        var now = looks.Forward;
        if (Inertia > 0 && shownHeading != default)
            missingTurn = (missingTurn + Space.Angle(shownHeading, now, Vector3.UnitY)) * MathF.Exp(-Time.Delta / Inertia);
        shownHeading = now;
        if (Math.Abs(missingTurn) > LeastTurn)
            looks.LocalRotation *= Space.Turn(0, -missingTurn);
    }

    /// <summary>Lays the hull on its springs, wherever they are in this frame.</summary>
    void Swing()
    {
        TurnAfterTank(targetFl.Parent!);
        dumperFl!.Update();
        dumperFr!.Update();
        dumperBl!.Update();
        dumperBr!.Update();
        var (fl, fr, bl, br) = (dumperFl.position, dumperFr.position, dumperBl.position, dumperBr.position);
        var (forward, right) = (fl + fr - bl - br, fr + br - fl - bl);
        Object.Rotation = Space.Look(forward, Vector3.Cross(forward, right));
        var tremble = TankBody is { hp: > 0 } ? Tremble * (float)Math.Sin(Time.Now * EnginePace) : 0;
        Object.Position = (fl + fr + bl + br) / 4 + new Vector3(0, tremble, 0) + shove * ShoveNow();
    }

    /// <summary>The share of the way that a shot has shoved it.</summary>
    float ShoveNow()
    {
        var time = (float)(Time.Now - shotAt);
        return Ease.Smooth(Math.Clamp(time < ShoveTime ? time / ShoveTime : (ReturnTime - time) / (ReturnTime - ShoveTime), 0, 1));
    }
}
