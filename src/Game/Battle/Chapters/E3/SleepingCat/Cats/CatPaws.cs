using Game.Battlefield.Props;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3.Cats;

/// <summary>
/// One paw comes down wherever the <see cref="LightSleeper"/> wants it, on an arm that is as long as it has to be. The other one lifts meanwhile, and shows what lies
/// below it. Neither lies down on anybody.
/// </summary>
sealed class CatPaws : Component
{
    /// <summary>Seconds since the second shot: until the paw is over its place, begins to fall, lifts again, and is back.</summary>
    const float Over = 0.42f, Falls = LightSleeper.Warning - 0.13f, Lifts = LightSleeper.Warning + 0.5f, Back = Lifts + 0.9f;

    /// <summary>Seconds since the second shot, until the other paw lifts, and until it is back.</summary>
    const float OtherLifts = 0.5f, OtherBack = 4.2f;

    /// <summary>Metres: how high the paw waits over its place, and from how near somebody keeps a paw from lying down.</summary>
    const float High = 4.2f, Room = 2.7f;

    /// <summary>How long an arm is that is as thick as usual, in metres.</summary>
    const float Usual = 4.5f;

    /// <summary>How far the other arm lifts, in degrees.</summary>
    const float OtherLift = 44;

    SceneObject paw = null!, otherArm = null!;
    SceneObject[] arm = [];
    Quaternion otherRest;
    Spring squash = new(240, 10), lift = new(70, 9), hover = new(60, 10);
    PawShade? shade;

    public required LightSleeper Sleeper { get; init; }
    public required SceneObject Look { get; init; }
    public required Obstacle Resting { get; init; }
    public required Obstacle Other { get; init; }

    Vector3 Shoulder => Object.PointToWorld(CatModel.Shoulder);

    /// <summary>Seconds since the second shot.</summary>
    float Age => LightSleeper.Warning - Sleeper.BlowIn;

    protected override void OnCreate()
    {
        (paw, otherArm) = (Look.Part("paw"), Look.Part("other arm"));
        arm = [.. Enumerable.Range(0, CatModel.Joints).Select(i => Look.Part($"arm {i}"))];
        otherRest = otherArm.LocalRotation;
        squash.Jump(1);
    }

    protected override void OnEnable() => Sleeper.Struck += Land;
    protected override void OnDisable() => Sleeper.Struck -= Land;

    protected override void OnFixedUpdate()
    {
        Resting.IsThere = Age > Back && (Resting.IsThere || IsFree(Resting));
        Other.IsThere = Age is < OtherLifts or > OtherBack && (Other.IsThere || IsFree(Other));
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        squash.Follow(1, Time.Delta);
        lift.Follow(Other.IsThere ? 0 : 1, Time.Delta);
        hover.Follow(Resting.IsThere || Age < Back ? 0 : 1, Time.Delta);
        otherArm.LocalRotation = otherRest * Space.Turn(-OtherLift * lift.Value, 0);
        var (place, tilt) = PoseAt(Age, Object.PointToLocal(Sleeper.Target));
        var ahead = (place - CatModel.Shoulder) with { Y = 0 };
        var yaw = float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z));
        (paw.LocalPosition, paw.LocalRotation) = (place, Space.Turn(-tilt, yaw));
        paw.LocalScale = new(1 / MathF.Sqrt(squash.Value), squash.Value, 1 / MathF.Sqrt(squash.Value));
        Reach(place + Vector3.Transform(new(0, 0.85f, -0.9f), paw.LocalRotation));
        Shade();
    }

    /// <summary>Where the paw is, and by how many degrees it shows its pads.</summary>
    (Vector3 Place, float Tilt) PoseAt(float age, Vector3 target)
    {
        var rest = CatModel.RestingPaw + new Vector3(0, 2.4f * hover.Value, 0);
        var over = target with { Y = High };
        if (age < Over)
            return (Arc(rest, over, Ease.Smooth(age / Over), 1.5f), 55 * age / Over);
        if (age < Falls)
            return (over + new Vector3(0, 0.8f * Ease.Out((age - Over) / (Falls - Over)), 0), 55);
        if (age < LightSleeper.Warning)
            return (Vector3.Lerp(over + new Vector3(0, 0.8f, 0), target, Ease.In((age - Falls) / (LightSleeper.Warning - Falls))), 55 * (LightSleeper.Warning - age) / (LightSleeper.Warning - Falls));
        if (age < Lifts)
            return (target, 0);
        return age < Back ? (Arc(target, rest, Ease.Smooth((age - Lifts) / (Back - Lifts)), 3), 0) : (rest, 25 * hover.Value);
    }

    static Vector3 Arc(Vector3 from, Vector3 to, float part, float height) => Vector3.Lerp(from, to, part) + new Vector3(0, height * 4 * part * (1 - part), 0);

    /// <summary>Lays the arm in a bow from the shoulder to the wrist: round her chin, or over her back. The longer it is, the thinner.</summary>
    void Reach(Vector3 wrist)
    {
        var (shoulder, far) = (CatModel.Shoulder, Vector3.Distance(CatModel.Shoulder, wrist));
        var bow = wrist.Z > 1 && wrist.X > 0 ? shoulder + new Vector3(0, 7, 1) : CatModel.RestingPaw + new Vector3(0, 1.4f, -2);
        Lay(arm, shoulder, Space.Lerp((shoulder + wrist) / 2, bow, (far - Usual) / 3), wrist);
    }

    /// <summary>Lays the pieces of an arm from the shoulder to the wrist, each a little thinner than the one before.</summary>
    /// <param name="bow">The place that it bends towards.</param>
    internal static void Lay(SceneObject[] arm, Vector3 shoulder, Vector3 bow, Vector3 wrist)
    {
        const float Thickness = 1, Thinnest = 0.5f, Upper = 1.2f, Lower = 0.92f;
        var far = Vector3.Distance(shoulder, wrist);
        var radius = Math.Clamp(Thickness * MathF.Sqrt(Usual / far), Thinnest, Thickness);
        var last = shoulder;
        for (var i = 0; i < arm.Length; i++)
        {
            var part = (i + 1f) / arm.Length;
            var next = Vector3.Lerp(Vector3.Lerp(shoulder, bow, part), Vector3.Lerp(bow, wrist, part), part);
            (arm[i].LocalPosition, arm[i].LocalRotation) = ((last + next) / 2, Space.Look(next - last) * Space.Turn(90, 0));
            var thick = radius * float.Lerp(Upper, Lower, part);
            arm[i].LocalScale = new(thick, Vector3.Distance(last, next), thick);
            last = next;
        }
    }

    /// <summary>The shadow of the paw grows darker and smaller until it is there.</summary>
    void Shade()
    {
        if (Age is > 0 and < LightSleeper.Warning)
        {
            shade ??= PawShade.Make();
            shade.Object.SetActive(true);
            shade.Lie(Sleeper.Target, Shoulder, Age / LightSleeper.Warning);
        }
        else
            shade?.Object.SetActive(false);
    }

    void Land()
    {
        squash.Jump(0.55f);
        HouseSounds.Whump.PlayAt(Sleeper.Target);
        Template.Make("Effects/PawPrint", at: Scene.Active.PointToLocal(Sleeper.Target)).Forward = (Sleeper.Target - Shoulder) with { Y = 0 };
    }

    static bool IsFree(Obstacle body)
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (Vector3.Distance(life.Object.Position, body.Object.Position) < Room)
                return false;
        return true;
    }
}
