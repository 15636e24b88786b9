/*
 * Checks how tanks look to the local player: their team colour, the colour that shows through
 * walls, and whether a bush hides them. Both tests load the field, put tanks on it and name one of
 * them as localCampObject, from whose side the others are judged. Frames have to run after each
 * change before the models are read.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Paints;
using Game.Combat.Surroundings;
using Tests.Tanks;

namespace Tests.Combat.Paints;

public class TeamColorsTests
{
    [GameTest]
    public void Blue_is_with_the_player_red_against_him_and_his_own_and_all_enemies_show_behind_walls_while_they_live()
    {
        Network.StartServer();
        Scene.Load("Tests/Game_SA_Field");
        Frames(2);
        var (own, friend, enemy) = (TankField.Put("E1"), TankField.Put("E2", new(5, 0, 0)), TankField.Put("E2", new(10, 0, 0), team: 2));
        BaseCampObject.localCampObject = own;
        Frames();
        // The friend shares the player's colour but has no hidden colour, so null here means that
        // walls cover him.
        Assert.That(new[] { own, friend, enemy }.Select(LookOf), Is.EqualTo(new (Color, Color?)[] { (TeamColors.Own, TeamColors.Own), (TeamColors.Own, null), (TeamColors.Enemy, TeamColors.Enemy) }));
        own.SerApplyDead(DeadType.DamageDead);
        Frames();
        Assert.That(LookOf(own), Is.EqualTo((TeamColors.Own, default(Color?))), "its wreck sinks into the ground, and is not to shine through that");

        // Reads just the first model part found; a tank without one gives the default pair instead
        // of throwing.
        static (Color, Color?) LookOf(NetTankBody tank) => tank.Object.FindBelow<ModelView>() is { } part ? (part.TeamColor, part.HiddenColor) : default;
    }

    /// <summary>One wants to know where one's gun points.</summary>
    [GameTest]
    public void Nobody_but_the_player_sees_him_in_a_bush()
    {
        Network.StartServer();
        Scene.Load("Tests/Game_SA_Field");
        Frames(2);
        var (own, friend) = (TankField.Put("E1"), TankField.Put("E2", new(5, 0, 0)));
        BaseCampObject.localCampObject = own;
        Frames(Second);
        // Counted before the bush exists, since the number of parts depends on the model.
        var parts = PartsOf(own);
        // The bush is 30 wide around the origin, so the friend at x 5 is well inside.
        Scene.Active.Add(new SceneObject("bushes") { new BushReginController(), new("bush", scale: new(30, 4, 30)) });
        Frames(Second);
        Assert.That((PartsOf(own), PartsOf(friend)), Is.EqualTo((parts, 0)));
        new Damage { isFatalDamage = true }.Apply(own, null);
        Frames(5);
        // A higher count would mean that the wreck is drawn a second time, a lower one that parts
        // of it stay hidden.
        Assert.That(PartsOf(own), Is.EqualTo(parts), "its wreck is seen by all, and not twice");

        static int PartsOf(NetTankBody tank) => tank.Object.FindAllBelow<ModelView>().Count(static part => part.IsEnabled);
    }
}
