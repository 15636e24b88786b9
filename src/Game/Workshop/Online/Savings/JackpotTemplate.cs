/*
 * Puts Jackpot, its view and an opening tip on one networked object; the tip is left out if the
 * mallet is already awake.
 */
namespace Game.Workshop.Online.Savings;

/// <summary>Lies below the great piggy bank.</summary>
[Resource("Arenas/Jackpot")]
sealed class JackpotTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new Jackpot().As(out var jackpot),
        new JackpotView { Jackpot = jackpot },
        new OpeningWord { Key = "piggy_bank_full", Holds = () => !jackpot.Fate.IsMalletAwake },
    };
}
