/*
 * Puts two E101 tanks into a battle, gives one of them a JoyStickController, and checks that of
 * the two health strips only that tank's shows a charge gauge, which fills and reddens.
 */
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Strips;
using Game.Tanks.E101;
using Tests.Net;

namespace Tests.Tanks;

public class ChargeStripTests
{
    [GameTest]
    public void Only_who_drives_the_rail_gun_sees_how_far_it_is_charged()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        var (own, other) = (TankField.Put("E101", before: tree => tree.Add(new JoyStickController())), TankField.Put("E101", new(4, 0, 0), team: 2));
        var charging = ((E101Turret)own.turret!).railgunChargingCD;
        charging.SetTotalCDTime(2);
        charging.StartCoolDown();
        // 50 frames are 1 s, half of the 2 s set above, so the gauge stands at 0.5. The 60 frames
        // further down make it 2.2 s, past the end, where it must stay full.
        battle.Frames(50);
        var (gauge, none) = (StripOf(own).Charge, StripOf(other).Charge);
        Assert.That((gauge.IsActive, none.IsActive), Is.EqualTo((true, false)));
        Assert.That((gauge.Image.FillAmount, gauge.Image.Color.R, gauge.Image.Color.G), Is.EqualTo((0.5f, 0.5f, 0.25f)).Within(0.03f));
        battle.Frames(60);
        Assert.That((gauge.Image.FillAmount, gauge.Image.Color), Is.EqualTo((1f, new Color(1, 0, 0))));

        static HealthStrip_E101 StripOf(BaseLifeObject tank) => (HealthStrip_E101)Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == tank);
    }
}
