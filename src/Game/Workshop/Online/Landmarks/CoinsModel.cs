using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Golden coins round a pig, which could not swallow any more.</summary>
sealed class CoinsModel : Model
{
    /// <summary>Of a coin, in metres.</summary>
    public const float Thick = 0.34f;

    /// <summary>Coins upon each other, on both sides: to the right and ahead of the middle of the pig, in metres, their size, and how many they are.</summary>
    public static readonly (float X, float Z, float Size, int Count)[] Stacks =
        [(-13.2f, -4, 1, 7), (-11, -5.7f, 0.8f, 3), (13.2f, -4, 1, 7), (11, -5.7f, 0.8f, 3)];

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        foreach (var (x, z, size, count) in Stacks)
            for (var i = 0; i < count; i++)
            {
                var coin = pen.At(new(x + 0.16f * (Noise.Pick(i, count) - 0.5f), (i + 0.5f) * Thick * size, z + 0.16f * (Noise.Pick(count, i) - 0.5f)), scale: size);
                if (i == count - 1)
                    StarCoinModel.DrawCoin(coin);
                else
                    StarCoinModel.DrawBlank(coin);
            }
    }
}
