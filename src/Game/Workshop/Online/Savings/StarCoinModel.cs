using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Savings;

/// <summary>A large golden coin with a star on both sides, upright.</summary>
sealed class StarCoinModel : Model
{
    /// <summary>Of the one in a piggy bank's slot.</summary>
    const float Size = 0.44f;

    static readonly Paint Gold = new(0xFFC72E, 0.6f, glow: 0.15f), Face = new(0xFFE694, 0.4f, glow: 0.25f);

    /// <summary>It lies flat, 3 m wide.</summary>
    public static void DrawCoin(Pen pen)
    {
        DrawBlank(pen);
        pen.At(0, 0.12f, 0).In(Face).Star(0.85f, 1);
    }

    /// <summary>A coin without a star.</summary>
    public static void DrawBlank(Pen pen) => pen.In(Gold).Lathe(44, (1.5f, -0.16f), (1.5f, 0.16f), (1.2f, 0.16f), (1.16f, 0.08f), (0, 0.08f));

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { 90, -90 })
            DrawCoin(pen.At(default, turn: new(side, 0, 0), scale: Size));
    }
}
