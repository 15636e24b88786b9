/*
 * Provides the models that PromotionImage has photographed, under the names in its paths. Rows
 * holds a function for each card or tank, and a model is drafted only when Build calls its
 * function. Raise puts a tank on the pedestal.
 */
using Game.Showcase;

namespace Game.Garage.Days.Promotions;

/// <summary>What promotions show: a card, or a tank on a pedestal. Tanks that are not in the game are not promoted.</summary>
[Resource("12Promotion")]
sealed class PromotionPictures : TemplateTable<Func<SceneObject>>
{
    /// <summary>
    /// PathOf gives an empty path for tanks without a picture, and those are left out here.
    /// </summary>
    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows => new Dictionary<string, Func<SceneObject>>(
        from tank in Enum.GetValues<TankType>()
        let path = PromotionImage.PathOf(tank)
        where path.Length > 0 && CommonTool.IsInGame(tank)
        select KeyValuePair.Create(NameOf(path), (Func<SceneObject>)(() => Raise(tank))))
    {
        [NameOf(ResourcePath.cubeCardPro)] = static () => Template.Draft($"{ResourcePath.storeItemRoot}month_card_count"),
        [NameOf(ResourcePath.noAdsCardpro)] = static () => Template.Draft($"{ResourcePath.storeItemRoot}p_no_ads_nc"),
    };

    protected override SceneObject Build(string name, Func<SceneObject> row) => new(name) { row() };

    /// <summary>
    /// Cuts up to the first slash: "a/b/c" becomes "b/c", and a path without a slash stays whole.
    /// </summary>
    static string NameOf(string path) => path[(path.IndexOf('/') + 1)..];

    static SceneObject Raise(TankType type)
    {
        // Dividing by the measured size makes all tanks equally large: size 1.7 gives scale 0.4.
        var tank = Template.Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation, tank.LocalScale) = (new(0, PedestalModel.Height, 0), Space.Turn(0, 22), new(0.68f / Photographer.SizeOf(tank)));
        return new("pedestal") { Model.Of<PedestalModel>().Stand(), tank };
    }
}
