using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Paints;
using Tests.Tanks;

namespace Tests.Combat.Paints;

public class TeamColorsTests
{
    [GameTest]
    public void Blue_is_with_the_player_red_against_him_and_only_his_own_shows_behind_walls_while_it_lives()
    {
        Network.StartServer();
        Scene.Load("Tests/Game_SA_Field");
        Frames(2);
        var (own, friend, enemy) = (TankField.Put("E1"), TankField.Put("E2", new(5, 0, 0)), TankField.Put("E2", new(10, 0, 0), team: 2));
        BaseCampObject.localCampObject = own;
        Frames();
        Assert.That(new[] { own, friend, enemy }.Select(LookOf), Is.EqualTo(new (Color, Color?)[] { (TeamColors.Own, TeamColors.Own), (TeamColors.Own, null), (TeamColors.Enemy, null) }));
        own.SerApplyDead(DeadType.DamageDead);
        Frames();
        Assert.That(LookOf(own), Is.EqualTo((TeamColors.Own, default(Color?))), "its wreck sinks into the ground, and is not to shine through that");

        static (Color, Color?) LookOf(NetTankBody tank) => tank.Object.FindBelow<ModelView>() is { } part ? (part.TeamColor, part.HiddenColor) : default;
    }
}
