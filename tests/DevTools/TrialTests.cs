/*
 * Runs small trial components and compares what they log, show or move. Most work once they are
 * placed and a frame has passed, so the tests subscribe to the log before placing them. Listen
 * returns a list that goes on filling, which is why tests clear it between steps.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.DevTools.Trials;

namespace Tests.DevTools;

public class TrialTests
{
    [TestCase("{name} has {count}, and {name} has {0}", 2, "{0} has {1}, and {0} has {0}")]
    [TestCase("{0} and {12}", 0, "{0} and {12}")]
    [TestCase("{open", 0, "{open")]
    [TestCase("", 0, "")]
    public void Placeholders_with_names_get_numbers(string text, int count, string expected)
    {
        // The result counts different names, not places: "name" occurs twice but gets one number.
        // Numbers already in the text stay as they are, and new ones start at 0 regardless of
        // them.
        Assert.That(Test3.ReplaceNamedPlaceholders(text, out var result), Is.EqualTo(count));
        Assert.That(result, Is.EqualTo(expected));
    }

    [GameTest]
    public void The_table_of_texts_is_searched_for_what_nobody_has_translated()
    {
        var lines = Listen();
        var test = new Test3 { textAsset = "title,n,Titel\nhello,{who},{who} {what}\n" };
        Place(new("texts") { test });
        Frames(1);
        // Whatever the start has logged is dropped, so the next check sees only its own lines.
        lines.Clear();

        test.CheckUnTranslatedFile();
        Assert.That(lines, Is.EqualTo(new[] { "行 title 列 1 可能未翻译，内容：n\n", "总共有 1 个可能未翻译的内容。" }));

        lines.Clear();
        test.Replace();
        // Column 1 has one placeholder and column 2 has two, and translations of one row must
        // agree in their number.
        Assert.That(lines[0], Is.EqualTo("行 hello 列 2 替换了 2 个占位符，之前替换了 1 个，占位符数量不一致！"));
        // The mismatch is wanted here, so the errors gathered so far are emptied before the test
        // ends.
        GameTestAttribute.Errors.Clear();
    }

    /// <summary>100 of armour halve the damage; and who does none gives up after a thousand shots.</summary>
    [GameTest]
    public void Shots_follow_the_rules_of_damage_and_end()
    {
        var lines = Listen();
        // The target has no target of its own, so it only supplies life and armour.
        var target = new ValueTest { hp = new(1000, 0), armor = new(100, 0), damage = new(0, 0) };
        Place(new("target") { target });
        Place(new("gunner") { new ValueTest { hp = new(1, 0), armor = new(0, 0), damage = new(300, 0), target = target } });
        Frames(1);
        // 300 damage against 100 armour leaves 150, so life goes from 1000 to 850 and then to 700.
        Assert.That(lines[..5], Is.EqualTo(new[]
        {
            "========当前等级：0========", "--------使用高爆弹--------", "伤害：300 穿甲：0 暴击率：0 == 目标生命值：1000 目标装甲：100",
            "血量：1000>850 装甲:100>100 伤害：150 共：1次", "血量：850>700 装甲:100>100 伤害：150 共：2次",
        }));
        Assert.That(lines.Count(static line => line.StartsWith("---")), Is.EqualTo(18), "three series for each of six levels");

        lines.Clear();
        Place(new("pacifist") { new ValueTest { hp = new(1, 0), armor = new(0, 0), damage = new(0, 0), target = target } });
        Frames(1);
        // Without damage the target's life cannot run out, so the limit of 1000 shots has to end
        // each of the 18 series.
        Assert.That(lines.Count(static line => line.Contains("共：1000次")), Is.EqualTo(18));
        Assert.That(lines.Any(static line => line.Contains("共：1001次")), Is.False);
    }

    [GameTest]
    public void The_head_stays_until_the_hen_is_too_far_ahead()
    {
        var (distance, state) = (new Label(), new Label());
        Place(new("hen", out var hen) { new("head", out var head, at: new(0, 1, 0)) { new ChickenHeadTest { bodyTransform = hen, Distance = distance, State = state } } });
        Frames(1);
        // The head is a child of the hen and would move along, so it has to be held at its place
        // in the world. 0.9 is below the threshold of 1.0 and it stays; at 1.1 it jumps to the
        // hen.
        hen.Position = new(0.9f, 0, 0);
        Frames(1);
        Assert.That((head.Position, state.Text), Is.EqualTo((new Vector3(0, 1, 0), "HOLD 状态稳定")));
        Assert.That(distance.Text, Is.EqualTo("偏移距离: 0.90  /  SNAP 阈值: 1.0"));
        hen.Position = new(1.1f, 0, 0);
        Frames(1);
        Assert.That((head.Position, state.Text), Is.EqualTo((new Vector3(1.1f, 1, 0), ">>> SNAP 触发! <<<")));
    }

    [GameTest]
    public void A_sheet_goes_through_its_corners_and_bends_between_them()
    {
        var sheet = new BezierPatch(new(0, 0, 0), new(3, 0, 0), new(0, 3, 6), new(3, 3, 6));
        Assert.That((sheet.At(0, 0), sheet.At(1, 1)), Is.EqualTo((new Vector3(0, 0, 0), new Vector3(3, 3, 6))));
        // The inner points divide x and y into thirds, but z keeps the value of the nearer edge, 0
        // or 6. That makes the sheet bend instead of being flat.
        Assert.That((sheet[1, 1], sheet[2, 1]), Is.EqualTo((new Vector3(1, 1, 0), new Vector3(1, 2, 6))));
        // By symmetry the middle still lies halfway between the corners; the tolerance allows for
        // float rounding.
        Assert.That(Vector3.Distance(sheet.At(0.5f, 0.5f), new(1.5f, 1.5f, 3)), Is.LessThan(0.001f));
    }

    [TestCase("Captain Rhea", "字符串安全")]
    [TestCase("Rhea's tank", "字符串不安全")]
    [GameTest]
    public void Signs_that_mean_something_to_a_database_are_found(string text, string expected)
    {
        var lines = new List<string>();
        DLoger.onLog += (_, line) => lines.Add(line);
        // The check runs during placing, so no frame is needed before the log is read.
        Place(new("text") { new TestMySql { testString = text } });
        Assert.That(lines, Has.Some.EndsWith(expected));
    }

    [GameTest]
    public void Q_hits_ten_times()
    {
        Network.StartServer();
        Place(new("target") { new Target().As(out var target), new TestImplementDamage { dam = new Damage { damage = 7 } } });
        Frames(1);
        InputDevices.Press(Key.Q);
        // Q stays down for three frames, yet the hits stay at 10 and not 30, so one press counts
        // once.
        Frames(3);
        Assert.That(target.Hits, Is.EqualTo(10));
    }

    static List<string> Listen()
    {
        var lines = new List<string>();
        Log.Written += line => lines.Add(line.Text);
        return lines;
    }

    sealed class Target : BaseLifeObject
    {
        public int Hits { get; private set; }

        /// <summary>
        /// Each call raises the counter, and the new count is returned in place of a worked-out
        /// damage.
        /// </summary>
        protected override int PreProcess_ApplyDamage(Damage d, SceneObject? source) => ++Hits;
    }
}
