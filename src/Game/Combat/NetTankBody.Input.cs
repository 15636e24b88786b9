using Game.Combat.Driving;
using Game.Combat.Movement;

namespace Game.Combat;

// Where it is asked to go. Only whoever drives it takes that.
public partial class NetTankBody
{
    /// <summary>Seconds: he steers anew in each frame.</summary>
    const float WishLasts = 0.15f;

    /// <summary>Seconds for which the hull keeps looking where its gun shall fire. The others hear of it in that time, whatever is lost on the way.</summary>
    const float Aiming = 0.15f;

    MoveInput input, lastInput;
    (Vector2 Way, double At) wish;
    (Vector3 Place, double Until) mark;
    bool updateCalled;

    /// <summary>Where its driver steers, as x and z of the scene, even in the air, where that is but a wish; zero if he does not.</summary>
    public Vector2 WantedWay => Time.Now - wish.At < WishLasts ? wish.Way : default;

    /// <summary>It fires with its nose, however its player likes to drive.</summary>
    public override bool AllowReverse => !IsAiming && base.AllowReverse;

    /// <summary>Keeps whoever steers it from driving over an edge unawares.</summary>
    internal Brink Brink => field ??= new(this);

    /// <summary>Whether the hull turns to a place, whatever its driver wants.</summary>
    protected bool IsAiming => Time.Now < mark.Until;

    /// <summary>Where it goes if its driver steers there, one long: not every tank can turn. Over the ground: x and z of the scene.</summary>
    public virtual Vector2 CourseFor(Vector2 way) => way;

    /// <param name="joyDir">As seen on the screen: x to the right and y up. It comes every frame while he steers.</param>
    public virtual void JoyStickMove(Vector2 joyDir) => SteerOnScreen(joyDir, 1);

    /// <summary>It stops by itself when it is steered no more.</summary>
    public virtual void JoyStickStop() { }

    /// <summary>Steers it until the next step.</summary>
    /// <param name="dir">Over the ground: x and z of the scene.</param>
    /// <param name="multi">The share of its speed.</param>
    public void ApplyMoveTowards(Vector2 dir, float multi)
    {
        wish = (dir, Time.Now);
        if (IsHeldObject && CanMove)
            input = input with { IsSet = true, Direction = dir, Share = multi };
    }

    /// <param name="seen">The way on the screen: x to the right and y up.</param>
    /// <inheritdoc cref="ApplyMoveTowards"/>
    protected void SteerOnScreen(Vector2 seen, float multi)
    {
        if (Camera.Main is not { } camera)
            return;
        var (stick, ahead) = (seen.Normalised(), new Vector2(camera.Object.Forward.X, camera.Object.Forward.Z).Normalised());
        var backwards = speed < 0 ? -1 : 1;
        var (way, share) = Brink.Hold(CourseFor((ahead * stick.Y + new Vector2(ahead.Y, -ahead.X) * stick.X) * backwards));
        ApplyMoveTowards(way * backwards, multi * share);
    }

    /// <summary>Turns the hull to a place, if anything can turn it now: so it aims what stands in the hull. Ask again for as long as that takes.</summary>
    public void TurnTo(Vector3 place)
    {
        if (CanMove)
            mark = (place, Time.Now + Aiming);
    }

    /// <summary>Something below takes it along in this step.</summary>
    public void ConveyorMove(Vector3 vec)
    {
        if (IsHeldObject)
            input = input with { IsSet = true, Carried = input.IsSet ? input.Carried + vec : vec };
        else
            guard.Allow(vec.Length());
    }

    /// <summary>What becomes of a step that its driver wants. While the hull aims, it drives on only as far as that leads to the place.</summary>
    protected virtual MoveInput Steer(in MoveInput wish)
    {
        var way = (mark.Place - Object.Position).XZ_To_Vector2().Normalised();
        return IsAiming && way != default
            ? wish with { IsSet = true, Direction = way, Share = wish.Share * Math.Max(0, Vector2.Dot(wish.Direction, way)) } : wish;
    }

    /// <summary>What counts in this step. If no frame has been drawn since the last one, it goes on as before.</summary>
    MoveInput TakeInput()
    {
        var taken = updateCalled ? input : lastInput;
        (updateCalled, input) = (false, default);
        return taken;
    }
}
