using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Golden coins round a pig, which could not swallow any more.</summary>
sealed class CoinsModel : Model
{
    /// <summary>Of a coin, in metres.</summary>
    public const float Thick = 0.34f;

    /// <summary>Coins upon each other: to the right and ahead of the middle of the pig, in metres, their size, and how many they are.</summary>
    public static readonly (float X, float Z, float Size, int Count)[] Stacks =
        [(-13.6f, -3.4f, 1, 8), (-11.2f, -5.2f, 0.8f, 4), (13.6f, -3.4f, 1, 8), (11.2f, -5.2f, 0.8f, 4)];

    /// <summary>Those that lie alone.</summary>
    static readonly (float X, float Z, float Size)[] Places = [(-4.7f, -4.3f, 0.85f), (4.7f, -4.3f, 0.85f), (-2.7f, -5.3f, 0.55f), (2.7f, -5.3f, 0.55f)];

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        foreach (var (i, (x, z, size)) in Places.Index())
            StarCoinModel.DrawCoin(pen.At(new(x, 0.14f * size + 0.06f, z), turn: new(0, 25 * i, 0), scale: size));
        foreach (var (x, z, size, count) in Stacks)
            for (var i = 0; i < count; i++)
            {
                var coin = pen.At(new(x + 0.24f * (Noise.Pick(i, count) - 0.5f), (i + 0.5f) * Thick * size, z + 0.24f * (Noise.Pick(count, i) - 0.5f)), turn: new(0, 40 * i, 0), scale: size);
                if (i == count - 1)
                    StarCoinModel.DrawCoin(coin);
                else
                    StarCoinModel.DrawBlank(coin);
            }
    }
}
