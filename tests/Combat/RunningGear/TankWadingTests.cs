/*
 * Checks what water does to a tank: ripples stay on the surface behind it while it drives, and its
 * wet state ends once it is ashore. The pools are trigger boxes on the water layer with a surface
 * at half their height, and the tanks are put in their middle.
 */
using Game.Combat.Surroundings;
using Tests.Effects;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat.RunningGear;

public sealed class TankWadingTests
{
    readonly Onlooker onlooker = new();

    [GameTest]
    public void A_tank_splashes_into_water_and_leaves_ripples_on_its_surface_where_it_drives()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(new SceneObject("pool", layer: Layer.Water) { new BoxCollider { Size = new(30, 0.8f, 30), IsTrigger = true }, new BaseWaterSurface { YOffset = 0.4f } });
        var tank = TankField.Put("E1");
        onlooker.Watch(2);
        Assert.That(OnWater(), Is.Zero, "it stands");
        for (var i = 0; i < 50; i++)
        {
            tank.ApplyMoveTowards(Vector2.UnitX, 1);
            onlooker.Watch(0.02f);
        }
        Assert.That(OnWater(), Is.GreaterThan(5));

        // Counts effects just above the surface at 0.4 and more than half a metre behind the tank,
        // which drives towards +X.
        int OnWater() => onlooker.Places.Count(place => place.Y is > 0.4f and < 1 && place.X < tank.Object.Position.X - 0.5f);
    }

    /// <summary>Some send a part away there, which gets out of the water without a word.</summary>
    [GameTest]
    public void Whatever_a_tank_does_in_water_it_is_dry_on_the_shore([ValueSource(typeof(TankField), nameof(TankField.Skilled))] string type)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Scene.Active.Add(new SceneObject("camera", at: new(0, 12, -6), turn: new(65, 0, 0)) { new Camera() });
        Place(new("pool", layer: Layer.Water) { new BoxCollider { Size = new(12, 1, 12), IsTrigger = true }, new BaseWaterSurface { YOffset = 0.5f } });
        var tank = TankField.Put(type);
        battle.Frames(20);
        Assert.That((tank.inWater, tank.WaterLevel), Is.EqualTo((true, 0.5f)));
        // The skills get the middle of the screen as their target, which the camera added above
        // looks down on.
        foreach (var skill in tank.Skills)
            skill.Use(Screen.Size / 2);
        battle.Frames(60);
        // The pool reaches 6 m from its middle, so 40 is well outside; the level must then be null
        // and not 0.
        tank.ChangePosition(new(40, 0, 0));
        battle.Frames(20);
        Assert.That((tank.inWater, tank.WaterLevel), Is.EqualTo((false, (float?)null)));
    }
}
