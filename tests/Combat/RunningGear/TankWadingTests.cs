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

        int OnWater() => onlooker.Places.Count(place => place.Y is > 0.4f and < 1 && place.X < tank.Object.Position.X - 0.5f);
    }
}
