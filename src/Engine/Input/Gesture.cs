namespace Engine.Input;

/// <summary>What one finger does, or two together. Places are pixels from the lower left corner; for two fingers, those of the middle between them.</summary>
public readonly record struct Gesture
{
    /// <summary>The number of the finger; of the first one, if there are two.</summary>
    public int Finger { get; init; }

    public Vector2 Start { get; init; }
    public Vector2 Position { get; init; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>How many fingers are on the screen, without those of the user interface.</summary>
    public int FingerCount { get; init; }

    /// <summary>The pixels between two fingers.</summary>
    public float Distance { get; init; }

    /// <summary>By how many degrees two fingers have turned since the last frame; clockwise is positive.</summary>
    public float Twist { get; init; }

    /// <summary>Where it went from its start.</summary>
    public Direction Direction
    {
        get
        {
            var way = Position - Start;
            if (Math.Abs(way.X) == Math.Abs(way.Y))
                return Direction.None;
            return Math.Abs(way.Y) > Math.Abs(way.X) ? way.Y > 0 ? Direction.Up : Direction.Down : way.X > 0 ? Direction.Right : Direction.Left;
        }
    }
}
