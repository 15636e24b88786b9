namespace Game.Tanks.KongFuTank;

/// <summary>A move of a fighter, as data: damage, gusts and clip all come from its beats.</summary>
/// <param name="Keys">How it is typed, in the letters of an English keyboard. Plain punches and what opens a chain have none.</param>
/// <param name="Name">The key of its name.</param>
public sealed record Move(string Keys, [TextKey] string Name, PunchColor Color, Beat[] Beats)
{
    /// <summary>The icon on its card.</summary>
    public string Sign { get; init; } = "";

    /// <summary>Seconds after the last beat.</summary>
    public float Rest { get; init; }

    /// <summary>How slowly and how fast it drives up to its enemy, in parts of its speed. Without that the tank stands, or its player drives it.</summary>
    public (float Least, float Most)? Dash { get; init; }

    /// <summary>Whether shells from ahead burst on the fists.</summary>
    public bool StopsShells { get; init; }

    /// <summary>The share of the damage that reaches the tank, and for how many seconds.</summary>
    public (float Share, float Seconds) Defence { get; init; } = (1, 0);

    /// <summary>The same share for a tank that has been hurt badly. Below 0, hits repair it.</summary>
    public float? DefenceWhenHurt { get; init; }

    /// <summary>Only with full energy, and only once: it ends the chain.</summary>
    public bool IsGolden => Keys.Length > 4;

    /// <summary>Whether the fighter waits for blows, and his strip says so.</summary>
    public bool IsCounter => Defence.Seconds > 0 && !StopsShells;
}
