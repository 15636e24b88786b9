using Game.Showcase;

namespace Game.Garage.Days.Promotions;

/// <summary>The picture of what is on offer. It is there as soon as it is taken.</summary>
sealed class PromotionImage : VComponent
{
    public required PictureView image { get; init; }
    public bool showCubeCardAd { get; init; }
    public bool showRemoveAdsCard { get; init; }
    public TankType tankType { get; init; }

    /// <summary>Where the picture is; empty if there is none.</summary>
    public string Path => showCubeCardAd ? ResourcePath.cubeCardPro : showRemoveAdsCard ? ResourcePath.noAdsCardpro : PathOf(tankType);

    public static string PathOf(TankType tank) => tank switch
    {
        TankType.T100 => ResourcePath.t100TankPro,
        TankType.FireTank => ResourcePath.fireTankPro,
        TankType.PuppetTank => ResourcePath.puppetTankPro,
        TankType.AegisTank => ResourcePath.aegisTankPro,
        TankType.SpaceTank => ResourcePath.spaceTankPro,
        TankType.ArmadaTank => ResourcePath.armadaTankPro,
        TankType.GatherTank => ResourcePath.gatherTankPro,
        _ => "",
    };

    /// <summary>Whether the picture is taken. The first question orders it.</summary>
    public bool IsReady => Template.Has(Path) && Photographer.Has(Order());

    protected override void OnStart() => Run(Load());

    Picture Order() => Photographer.OfThing(Path, sharpness: 3);

    IEnumerator<Wait> Load()
    {
        image.Color = Color.Clear;
        if (Template.Has(Path))
        {
            yield return Wait.Until(() => IsReady);
            image.Picture = Order();
        }
        image.Color = Color.White;
    }
}
