/*
 * Covers the settings kept on the device: defaults, values set and read again, listeners for
 * single keys, and LocalDBProperty, which keeps its own copy of a value. Some getters write their
 * default when first asked, so reading can change what is stored, and the order of calls matters
 * in these tests. Listeners belong to a key and a value type, and run inside the setter after the
 * value is stored.
 */
namespace Tests.Data;

public class LocalDBCtrlTests
{
    static string[] Stored(params string[] keys) => [.. keys.Where(LocalDBCtrl.HasKey)];

    [GameTest]
    public void A_new_device_has_its_defaults_and_some_of_them_are_written()
    {
        Assert.That((LocalDBCtrl.GetSoundOpen(), LocalDBCtrl.GetBGMusicOpen()), Is.EqualTo((true, true)));
        Assert.That((LocalDBCtrl.GetQualityLevel(), LocalDBCtrl.GetExpertModeLevel()), Is.EqualTo((2, 0)));
        Assert.That((LocalDBCtrl.GetGameInfoVersion(), LocalDBCtrl.GetQuestPropertyVersion()), Is.EqualTo(("-1", "-1")));
        // Must come after the getters above, since it is their reading that wrote these six keys.
        Assert.That(Stored("strSoundOpen", "BgMusicOpen", "QualityLevel", "ExpertModeLevel", "GameInfoVersion", "QuestPropertyVersion"), Has.Length.EqualTo(6));

        Assert.That((LocalDBCtrl.GetHasRate(), LocalDBCtrl.GetBackMoveMode()), Is.EqualTo((false, false)));
        Assert.That((LocalDBCtrl.GetSelectedTankType(), LocalDBCtrl.GetNoticeVersion()), Is.EqualTo((1, -1)));
        Assert.That((LocalDBCtrl.GetNickName(), LocalDBCtrl.GetQuestValue("quest"), LocalDBCtrl.GetNoticeContent()), Is.EqualTo(("", "", "当前公告为空")));
        Assert.That(LocalDBCtrl.GetTapTestSocialUserID(), Is.EqualTo("QWRTYPLMKJHGDSZN"));
        string[] unwritten = ["HasRate", "BackMoveMode", "SelectedTankType", "NoticeVersion", "NickName", "quest", "NoticeContent", "TapTestSocialUserID"];
        // These getters hand out a default but leave the key absent, so a later change of default
        // still reaches such devices.
        Assert.That(Stored(unwritten), Is.Empty);
    }

    [GameTest]
    public void What_is_set_is_read_again()
    {
        LocalDBCtrl.SetSoundOpen(false);
        LocalDBCtrl.SetBGMusicOpen(false);
        LocalDBCtrl.SetQualityLevel(0);
        LocalDBCtrl.SetExpertModeLevel(2);
        LocalDBCtrl.SetHasRate();
        LocalDBCtrl.SetBackMoveMode(true);
        LocalDBCtrl.SetSelectedTankType(TankType.T34);
        LocalDBCtrl.SetNoticeVersion(7);
        Assert.That((LocalDBCtrl.GetSoundOpen(), LocalDBCtrl.GetBGMusicOpen()), Is.EqualTo((false, false)));
        Assert.That((LocalDBCtrl.GetHasRate(), LocalDBCtrl.GetBackMoveMode()), Is.EqualTo((true, true)));
        Assert.That((LocalDBCtrl.GetQualityLevel(), LocalDBCtrl.GetExpertModeLevel(), LocalDBCtrl.GetNoticeVersion()), Is.EqualTo((0, 2, 7)));
        // Set as an enum member and read as its number, 1034 for T34.
        Assert.That((LocalDBCtrl.GetSelectedTankType(), Preferences.GetInt("SelectedTankType")), Is.EqualTo((1034, 1034)));
    }

    [GameTest]
    public void Only_the_first_question_of_a_device_finds_it_new()
    {
        // The first call stores false under the key and returns true, so asking is not free of
        // effects: a second caller gets false.
        Assert.That((LocalDBCtrl.GetIsFirstTimeOpenGame(), LocalDBCtrl.GetIsFirstTimeOpenGame()), Is.EqualTo((true, false)));
        Assert.That((LocalDBCtrl.HasKey("IsFirstTimeOpen"), LocalDBCtrl.GetBool("IsFirstTimeOpen")), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Listeners_hear_of_writes_to_their_key_after_the_value_is_there()
    {
        // Reads the value back inside the callback to show that it is already stored.
        Action<int> number = v => Probe.Write($"{v}:{LocalDBCtrl.GetInt("k")}");
        Action<bool> flag = v => Probe.Write($"{v}");
        LocalDBCtrl.AddBoolSetListener("k", flag);
        LocalDBCtrl.AddIntSetListener("k", number);
        // Added twice on purpose: the same listener then runs twice for one write.
        LocalDBCtrl.AddIntSetListener("k", number);
        LocalDBCtrl.AddFloatSetListener("f", v => Probe.Write($"{v}f"));
        LocalDBCtrl.AddStringSetListener("k", v => Probe.Write(v));

        LocalDBCtrl.SetBool("k", true);
        LocalDBCtrl.SetFloat("f", 0.5f);
        LocalDBCtrl.SetInt("other", 1);
        // SetBool stores the number 1, so the int listeners hear it too, and before the bool
        // listener, although that was added first. The write to "other" reaches nobody.
        AssertJournal("1:1 1:1 True 0.5f");

        // Takes away one of the two entries, so the next write is heard once. The bool listener is
        // silent, as SetInt does not tell it.
        LocalDBCtrl.RemoveIntSetListener("k", number);
        LocalDBCtrl.SetInt("k", 2);
        LocalDBCtrl.RemoveIntSetListener("k", number);
        // Nothing is left to remove by now, which is allowed.
        LocalDBCtrl.RemoveIntSetListener("k", number);
        LocalDBCtrl.SetInt("k", 3);
        // Deleting the value leaves the listeners: the string listener still hears the next write.
        LocalDBCtrl.DeleteKey("k");
        LocalDBCtrl.SetString("k", "text");
        AssertJournal("2:2 text");
    }

    [GameTest]
    public void A_listener_without_a_key_or_a_key_without_a_listener_is_no_matter()
    {
        LocalDBCtrl.AddIntSetListener("", _ => Probe.Write("heard"));
        LocalDBCtrl.AddIntSetListener(null, _ => Probe.Write("heard"));
        LocalDBCtrl.AddIntSetListener("k", null);
        LocalDBCtrl.RemoveIntSetListener(null, null);
        LocalDBCtrl.RemoveIntSetListener("k", _ => { });
        // Though a listener was offered for the empty key, it was not taken on, so this write is
        // silent.
        LocalDBCtrl.SetInt("", 1);
        LocalDBCtrl.SetInt("k", 1);
        AssertJournal("");
    }

    [GameTest]
    public void A_broken_listener_reaches_the_writer_and_the_value_stays()
    {
        LocalDBCtrl.AddIntSetListener("k", _ => throw new InvalidOperationException("broken"));
        // The exception passes through SetInt to the caller. As storing comes before telling, the
        // 5 is kept.
        Assert.That(() => LocalDBCtrl.SetInt("k", 5), Throws.InvalidOperationException);
        Assert.That(LocalDBCtrl.GetInt("k"), Is.EqualTo(5));
    }

    [GameTest]
    public void Only_a_one_is_true()
    {
        LocalDBCtrl.SetInt("two", 2);
        LocalDBCtrl.SetInt("one", 1);
        LocalDBCtrl.SetString("text", "1");
        // The number 2, the text "1" and a missing key are all false; only the stored number 1 is
        // true.
        Assert.That(new[] { "two", "one", "text", "none" }.Select(LocalDBCtrl.GetBool), Is.EqualTo(new[] { false, true, false, false }));
    }

    [GameTest]
    public void A_property_is_read_once_and_tells_of_changes_only()
    {
        var property = new LocalDBProperty("FailSafeModeProperty", true);
        property.onPropertyChanged += changed => Probe.Write($"{changed.propertyName}={changed.V}");
        // Creating the property reads but does not write its default.
        Assert.That(LocalDBCtrl.HasKey("FailSafeModeProperty"), Is.False);
        // Equal to the present value, so no event is raised, yet the value is now written to
        // storage.
        property.V = true;
        Assert.That(LocalDBCtrl.GetBool("FailSafeModeProperty"), Is.True);
        // A write that goes past the property is not noticed: V keeps true from its first reading.
        LocalDBCtrl.SetBool("FailSafeModeProperty", false);
        Assert.That(property.V, Is.True);
        // Compared with the property's own true, not with the stored false, so this counts as a
        // change and is told.
        property.V = false;
        AssertJournal("FailSafeModeProperty=False");
        // A stored value wins over the default given here.
        Assert.That(new LocalDBProperty("FailSafeModeProperty", true).V, Is.False);
    }
}
