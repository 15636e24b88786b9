using Game.Combat.Deaths;

namespace Game.Tanks.KongFuTank;

/// <summary>One of the lanterns on the deck lights up with each quarter of the energy: all can see what is coming. It lies beside the body.</summary>
public sealed class Lanterns : Component, IEndsWithTank
{
    /// <summary>In the order in which they light up.</summary>
    public required SceneObject[] Flames { get; init; }

    KongFuTank Tank => field ??= Object.Get<KongFuTank>();

    protected override void OnUpdate()
    {
        for (var i = 0; i < Flames.Length; i++)
            if (Tank.KongFuEnergyValuePercent * Flames.Length >= i + 1 is var isLit && Flames[i].IsSwitchedOn != isLit)
                Flames[i].SetActive(isLit);
    }
}
