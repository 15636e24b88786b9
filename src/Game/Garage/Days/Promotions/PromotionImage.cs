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

    protected override void OnStart() => Run(Load());

    IEnumerator<Wait> Load()
    {
        image.Color = Color.Clear;
        if (Template.Has(Path))
        {
            var picture = Photographer.OfThing(Path, sharpness: 3);
            yield return Wait.Until(() => Photographer.Has(picture));
            image.Picture = picture;
        }
        image.Color = Color.White;
    }
}
