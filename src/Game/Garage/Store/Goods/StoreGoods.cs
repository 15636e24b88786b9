/*
 * Maps names to functions that build a thing to look at, so nothing is stood up before its name is
 * asked for. The models are made together with the table, and the functions from Stood hold on to
 * them. Packs of shells go through Shells instead, which reads the store's table when its function
 * runs and fills a rack. Build calls the function of a row and puts the row's name on the result.
 */
using Game.Combat.Projectiles.Shells;
using Game.Garage.Boxes;

namespace Game.Garage.Store.Goods;

/// <summary>What the store sells and boxes hold, to look at: each under the name that data have for it.</summary>
[Resource("10StoreItems")]
sealed class StoreGoods : TemplateTable<Func<SceneObject>>
{
    /// <summary>Metres, of most missiles.</summary>
    const float MissileLength = 1.3f;

    /// <summary>The diamonds that boxes may hold.</summary>
    static readonly int[] Gifts = [10, 30, 50, 100];

    /// <summary>
    /// The gifts come first, under keys such as gift_diamond10. The constructor adds them pair by
    /// pair, so a number that stands twice in Gifts throws. The rows below are set by index, where
    /// the later of two equal names silently wins. The heaps grow with the root of the count: 10
    /// diamonds show 8 gems, 100 show 24.
    /// </summary>
    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows { get; } = new Dictionary<string, Func<SceneObject>>(Gifts.Select(static count =>
        KeyValuePair.Create($"gift_diamond{count}", Stood(new DiamondsModel(count)))))
    {
        ["unknown_object"] = Stood(new SurpriseModel()),
        ["tank_component"] = Stood(new PartsCrateModel()),
        ["coin_1"] = Stood(new CoinsModel(4)),
        ["coin_2"] = Stood(new CoinsModel(8)),
        ["coin_3"] = Stood(new CoinsModel(17)),
        ["parts_for_coins"] = Stood(new NutsModel()),
        ["diamonds_for_coins"] = Stood(new DiamondsModel(25)),
        ["cube_1"] = Stood(new CubesModel(1)),
        ["cube_2"] = Stood(new CubesModel(5)),
        ["common_components"] = Stood(new NutsModel()),
        ["daily_limit1_got"] = Stood(new DiamondsModel(25)),
        ["daily_limit2_got"] = Stood(new CubesModel(2)),
        ["daily_limit3_got"] = Stood(new AmmunitionCaseModel(), 0.72f),
        ["month_card_count"] = Stood(new CardModel(0x7A49DB, CardModel.DrawCubes)),
        ["p_fs_bullet_text_card"] = Stood(new CardModel(0xE8752E, CardModel.DrawMegaphone)),
        ["p_custom_team_mode"] = Stood(new CardModel(0x2EA0B8, static pen => CardModel.DrawTeams(pen, hasCrown: false))),
        ["p_custom_team_mode_permanent"] = Stood(new CardModel(0xB8365A, static pen => CardModel.DrawTeams(pen, hasCrown: true))),
        ["p_cmap_extra_sa"] = Stood(new CardModel(0x52A865, static pen => CardModel.DrawMap(pen, isMore: true, true))),
        ["p_cmap_extra_pve"] = Stood(new CardModel(0x2E7FE0, static pen => CardModel.DrawMap(pen, isMore: true, true, true, true))),
        ["p_cmap_extra_pvp"] = Stood(new CardModel(0xD1723A, static pen => CardModel.DrawMap(pen, isMore: true, true, false))),
        ["p_cmap_build_pve_permission"] = Stood(new CardModel(0x2E7FE0, static pen => CardModel.DrawMap(pen, isMore: false, true, true, true))),
        ["p_cmap_build_pvp_permission"] = Stood(new CardModel(0xD1723A, static pen => CardModel.DrawMap(pen, isMore: false, true, false))),
        ["p_cmap_pack1"] = Stood(new CardModel(0x7A49DB, CardModel.DrawWormhole)),
        ["p_package1"] = Stood(new ParcelModel(0, 0xE5482F)),
        ["p_package2"] = Stood(new ParcelModel(0, 0x2E7FE0)),
        ["p_package3"] = Stood(new ParcelModel(0, 0x8A5BD6)),
        ["p_package4"] = Stood(new ParcelModel(0, 0x52A865)),
        ["p_package5"] = Stood(new ParcelModel(1, 0xE5482F)),
        ["p_package6"] = Stood(new ParcelModel(1, 0x52A865)),
        ["p_package7"] = Stood(new ParcelModel(2, 0x2E7FE0)),
        ["p_package8"] = Stood(new ParcelModel(2, 0x52A865)),
        ["p_package9"] = Stood(new ParcelModel(3, 0xE5482F)),
        ["p_vampire_shell"] = Shells("p_vampire_shell"),
        ["p_shell_pack1"] = Shells("p_shell_pack1"),
        ["p_shell_pack2"] = Shells("p_shell_pack2"),
        ["p_shell_pack3"] = Shells("p_shell_pack3"),
        ["p_no_ads_nc"] = Stood(new CardModel(0x31AE4C, CardModel.DrawLorry)),
        ["p_rename_card"] = Stood(new CardModel(0x2C6FED, CardModel.DrawPencil)),
    };

    protected override SceneObject Build(string name, Func<SceneObject> row)
    {
        // The row's function runs only here, so bad data for a pack of shells come to light when
        // that pack is built, not when the table is made.
        var thing = row();
        thing.Name = name;
        return thing;
    }

    /// <summary>
    /// The returned function captures one model and stands that same one up at each call, so a
    /// model has to draw the same thing every time. The scale is set on the whole thing after it
    /// stands, which leaves the model's own measures alone.
    /// </summary>
    static Func<SceneObject> Stood(Model model, float scale = 1) => () =>
    {
        var thing = model.Stand();
        thing.LocalScale = new(scale);
        return thing;
    };

    /// <summary>The shells of a pack, as its row in the table names them, nose up in a rack.</summary>
    static Func<SceneObject> Shells(string offer) => () =>
    {
        // First throws if no row has this item_id, and a row without contents fails at the next
        // line, so every pack listed above needs both in the store's table.
        var shells = TableReader.StoreItemsTable.Values.First(row => row.item_id == offer).contents!;
        var rack = new ShellRackModel(shells.Length).Stand();
        for (var i = 0; i < shells.Length; i++)
        {
            // The contents are names from ExplosionObjectType. One that does not parse throws, and
            // then there is no rack at all, rather than one with a gap.
            var kind = Enum.Parse<ExplosionObjectType>(shells[i]);
            var shell = VTool_Tank.DraftModel(ResourcePath.GetShellPath(kind));
            // Brings shells of different lengths to ShellHeight, because PlaceOf sets the middle
            // at half that height above the bottom of the hole; at another size the foot would
            // float or sink. The thousands of the kind decide which length counts: 3000 to 4999
            // are taken as 1.3 metres long and get 0.72 / 1.3, about 0.55.
            var size = ShellRackModel.ShellHeight / ((int)kind / 1000 is 3 or 4 ? MissileLength : ShellModel.Length);
            (shell.LocalPosition, shell.LocalRotation, shell.LocalScale) = (ShellRackModel.PlaceOf(i, shells.Length), Space.Turn(-90, 0), new(size));
            rack.Add(shell);
        }
        return rack;
    };
}
