/*
 * Checks the two skill keys of the battle view: the words on them and the letters they bear. The
 * first test drives a tank, uses up its skills and then drives a second tank of the same type,
 * reading the words after each stage. The second needs no battle, only a keyboard whose print
 * differs from the key codes.
 */
using Game.Battle.Hud;
using Game.Battle.Screens;
using Game.Combat;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle.Hud;

public sealed class SkillKeysTests
{
    /// <summary>Some can be used only once in a life, as fuel drums and a bomb.</summary>
    [GameTest]
    public void A_word_in_the_key_says_what_a_skill_does_until_one_has_used_it_once([Values("T1", "T34", "T101")] string type)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() });
        Place(new UiObject("canvas") { new Canvas(), SkillKeys.Build() });
        var keys = Scene.Find<SkillKeys>()!;
        Drive();
        // The first skill's text has the bare type in its name and the second adds "_2", so T1
        // looks up skill_T1 and, if it has two skills, skill_T1_2.
        Assert.That(Words(), Is.EqualTo(Enumerable.Range(0, Own.Skills.Count).Select(place => Localization.Get($"skill_{type}{(place == 0 ? "" : "_2")}"))));
        // Going from the last skill to the first makes the index equal to the words still left:
        // with two skills, 1 after the first use and 0 after the second.
        for (var place = Own.Skills.Count - 1; place >= 0; place--)
        {
            Own.Skills[place].Use(Screen.Size / 2);
            battle.Frames(30);
            Assert.That(Words().Count(), Is.EqualTo(place));
        }
        Drive();
        Assert.That(Words(), Is.Empty, "nor in his next life");

        void Drive()
        {
            BaseCampObject.localCampObject = TankField.Put(type);
            battle.Frames(5);
        }

        IEnumerable<string> Words() => new[] { keys.First, keys.Second }.Where(static key => key.Word.IsActive).Select(static key => key.Word.Text);
    }

    [GameTest]
    public void They_bear_what_is_printed_on_the_players_own()
    {
        // The first skill is on Key.Q, which prints A here. Key.E has no print of its own, so null
        // leaves it its usual letter.
        Keyboard.Print = static key => key switch { Key.A => 'Q', Key.Q => 'A', _ => null };
        var keys = SkillKeys.Build().Get<SkillKeys>();
        Assert.That(new[] { keys.First, keys.Second }.Select(static key => key.Object.FindBelow<KeyMark>()!.Name), Is.EqualTo(["A", "E"]));
    }

    static NetTankBody Own => (NetTankBody)BaseCampObject.localCampObject!;
}
