/*
 * Follows one pair at a time: it starts with the first two free fingers if pinches are heard, is
 * held each frame, and ends once either finger is no longer free. Both fields are set or null
 * together, and a pair that has begun goes on to its end even if nobody listens any more.
 */
namespace Engine.Input;

/// <summary>Makes one gesture of two fingers.</summary>
sealed class PairWatch
{
    Touch? one, other;
    Gesture last;

    /// <param name="free">The fingers that the user interface has not claimed.</param>
    public void Watch(List<Touch> free)
    {
        if (one != null && other != null)
        {
            if (free.Contains(one) && free.Contains(other))
                Gestures.HoldPinch(last = Describe(one, other));
            else
            {
                (one, other) = (null, null);
                // A finger may be gone, so the end repeats the last known state without its
                // movement.
                Gestures.EndPinch(last with { Delta = default, Twist = 0 });
            }
        }
        else if (free.Count >= 2 && Gestures.ArePinchesHeard)
        {
            (one, other) = (free[0], free[1]);
            // This outlasts the pair, so neither finger becomes a tap or swipe later.
            one.WasPaired = other.WasPaired = true;
            var middle = (one.Position + other.Position) / 2;
            last = new() { Finger = one.Finger, Start = middle, Position = middle, FingerCount = 2, Distance = Vector2.Distance(one.Position, other.Position) };
            Gestures.StartPinch(last);
        }
    }

    Gesture Describe(Touch one, Touch other)
    {
        // Taking back each finger's Delta gives the old way: fingers going from x 100 and 200 to
        // 90 and 210 have ways of 100 and 120, and a middle still at 150.
        var (middle, way, oldWay) = ((one.Position + other.Position) / 2, other.Position - one.Position,
            other.Position - other.Delta - one.Position + one.Delta);
        return last with
        {
            Position = middle,
            Delta = middle - last.Position,
            Distance = way.Length(),
            Twist = Space.Angle(new(oldWay.X, 0, oldWay.Y), new(way.X, 0, way.Y), Vector3.UnitY),
        };
    }
}
