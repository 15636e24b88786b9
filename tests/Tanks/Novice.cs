using Game.Combat;
using Game.Tanks.KongFuTank;

namespace Tests.Tanks;

/// <summary>
/// Somebody who has read nothing, at real keys and a mouse: he drives straight on, sees what happens 0.16 s late, and points up to 18 pixels off.
/// </summary>
sealed class Novice(NetTankBody own, NetTankBody enemy, int seed)
{
    /// <summary>Frames from one look to the next, and from one click to the next: he clicks four times a second.</summary>
    const int Look = 8, Click = 13;

    /// <summary>How far off he points, in pixels.</summary>
    const int Tremble = 18;

    readonly Random random = new(seed);
    readonly HashSet<Key> held = [];
    Vector2 aim;
    Vector3 last = own.Object.Position;
    int frame, side, stuck, detours;
    bool isDown;

    /// <summary>Whether he has found the round key with the fist on it; if not, he holds the button.</summary>
    public bool FindsSkills { get; init; } = true;

    /// <summary>Whether he strikes any letters.</summary>
    public bool Mashes { get; init; }

    public bool HasMouse { get; init; } = true;

    bool PlaysCards => own.Object.Get<ComboTyping>().IsOpen;

    /// <summary>Does what he does in this frame.</summary>
    public void Act()
    {
        var way = (enemy.Object.Position - own.Object.Position) with { Y = 0 };
        var distance = way.Length();
        if (HasMouse && frame % Look == 0 && Camera.Main is { } camera)
        {
            var seen = camera.ToScreen(enemy.Center);
            aim = Vector2.Clamp(new Vector2(seen.X, seen.Y) + new Vector2(random.Next(-Tremble, Tremble + 1), random.Next(-Tremble, Tremble + 1)), new(5), Screen.Size - new Vector2(5));
            InputDevices.PointAt(aim);
            if (isDown)
                InputDevices.TouchMove(0, aim);
        }
        if (frame % 15 == 0)
            Steer(way, distance);
        if (!HasMouse && frame % Click == 0)
            Tap(Key.Space);
        else if (HasMouse)
            Press(!FindsSkills ? distance < 5 : PlaysCards ? frame % Click < 6 : distance < 4);
        if (FindsSkills && !PlaysCards && distance < 8 && frame % 40 == 0)
            Tap(Key.Q);
        if (FindsSkills && frame % 100 == 50)
            Tap(Key.E);
        if (Mashes && PlaysCards && frame % 9 == 0)
            Tap(((Key[])[Key.W, Key.A, Key.S, Key.D])[random.Next(4)]);
        frame++;
    }

    /// <summary>Straight to him; if something is in the way, past it, and farther each time.</summary>
    void Steer(Vector3 way, float distance)
    {
        if (distance < 3)
            detours = 0;
        else if (stuck <= 0 && Vector3.Distance(last, own.Object.Position) < 0.25f)
            (side, stuck) = (detours == 0 ? random.Next(2) * 2 - 1 : -side, 4 * ++detours);
        last = own.Object.Position;
        if (stuck-- > 0)
            way = Vector3.Transform(way, Space.Turn(0, 80 * side));
        var flat = distance < 2.2f ? default : way.Normalised();
        Hold(Key.W, flat.Z > 0.38f);
        Hold(Key.S, flat.Z < -0.38f);
        Hold(Key.D, flat.X > 0.38f);
        Hold(Key.A, flat.X < -0.38f);
    }

    void Hold(Key key, bool isWanted)
    {
        if (isWanted && held.Add(key))
            InputDevices.Press(key);
        else if (!isWanted && held.Remove(key))
            InputDevices.Release(key);
    }

    void Tap(Key key)
    {
        if (held.Remove(key))
            InputDevices.Release(key);
        InputDevices.Press(key);
        InputDevices.Release(key);
    }

    void Press(bool down)
    {
        if (down == isDown)
            return;
        isDown = down;
        if (down)
            InputDevices.TouchDown(0, aim);
        else
            InputDevices.TouchUp(0, aim);
    }
}
