/*
 * Loops three sounds at once, turns one switch and checks which tones are left. The cases tell
 * that Hum obeys the effects, Click the interface and Tune the music, while SoundGroup.All
 * silences all three. Time that stands still stops only Hum.
 */
namespace Tests.Sounds;

public class SoundGroupTests
{
    /// <summary>
    /// The expected names must follow this order, as the result is joined in it.
    /// </summary>
    static readonly Sound[] Sounds = [TestSounds.Hum, TestSounds.Click, TestSounds.Tune];

    static readonly TestCaseData[] Switches =
    [
        Case("nothing", () => { }, "Hum Click Tune"),
        Case("time stands still", () => Time.Scale = 0, "Click Tune"),
        Case("effects off", () => SoundGroup.Effects.IsPaused = true, "Click Tune"),
        Case("interface at 0", () => SoundGroup.Interface.Volume = 0, "Hum Tune"),
        Case("music off", () => SoundGroup.Music.IsPaused = true, "Hum Click"),
        Case("all off", () => SoundGroup.All.IsPaused = true, ""),
        Case("all at 0", () => SoundGroup.All.Volume = 0, ""),
    ];

    static TestCaseData Case(string name, Action turn, string expected) => new TestCaseData(turn, expected).SetArgDisplayNames(name);

    [GameTest, TestCaseSource(nameof(Switches))]
    public void Each_group_obeys_its_own_switch_and_the_one_for_all(Action turn, string expected)
    {
        Hearing.Begin(Sounds);
        foreach (var sound in Sounds)
        {
            // Looping keeps even a short click within the part that is measured.
            var source = new SoundSource { Sound = sound, Loops = true, PlaysAtOnce = true };
            Scene.Active.Add(new SceneObject(sound.Path) { source });
        }
        Hearing.Listen(0.1f);
        turn();
        // Drops three frames, in which the switch may still take effect.
        Hearing.Listen(0.06f);
        var heard = Hearing.Listen(0.3f);
        Assert.That(string.Join(" ", Sounds.Where(heard.Has).Select(sound => sound.Path[5..])), Is.EqualTo(expected));
    }
}
