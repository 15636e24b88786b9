/*
 * Tests the store of baked data on disk: what it returns for missing or damaged entries, and how
 * it behaves when writing fails, room is short or files grow old. The tests save under a kind of
 * their own, then tamper with the files behind the store's back and look at what Load and the
 * folder show.
 */
using System.Text;

namespace Tests.Storage;

public class BakeStoreTests
{
    /// <summary>
    /// The random part keeps these entries apart from whatever the cache already holds, so that
    /// CleanUp can delete the whole folder.
    /// </summary>
    readonly string kind = $"test-{Guid.NewGuid():N}";

    DirectoryInfo Folder => new(Path.Combine(Folders.Cache, kind));

    [TearDown]
    public void CleanUp() => Folder.Delete(recursive: true);

    [GameTest]
    public void What_is_damaged_reads_as_absent()
    {
        Assert.That(BakeStore.Load(kind, "tank"u8), Is.Null);
        BakeStore.Save(kind, "tank"u8, "light"u8);
        Assert.That(Encoding.ASCII.GetString(BakeStore.Load(kind, "tank"u8)!), Is.EqualTo("light"));
        var file = Folder.GetFiles().Single().FullName;
        // One missing byte at the end must be enough for the entry to count as absent.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.That(BakeStore.Load(kind, "tank"u8), Is.Null);
    }

    [GameTest]
    public void What_cannot_be_saved_leaves_nothing_half_done()
    {
        BakeStore.Save(kind, "tank"u8, "light"u8);
        var file = Folder.GetFiles().Single();
        file.Delete();
        // A folder that is not empty now holds the file's name, so the entry cannot be put there.
        Directory.CreateDirectory(Path.Combine(file.FullName, "in the way"));
        BakeStore.Save(kind, "tank"u8, "light"u8);
        BakeStore.Save(kind, "tank"u8, "light"u8);
        AssertError(kind);
        Assert.That(Folder.GetFiles(), Is.Empty);
    }

    [GameTest]
    public void It_leaves_the_last_room_on_the_disk_to_what_the_player_has_won()
    {
        BakeStore.Save(kind, "tank"u8, "light"u8);
        BakeStore.RoomIn = static _ => 50_000_000;
        BakeStore.Save(kind, "ship"u8, "light"u8);
        AssertError(kind);
        Assert.That((BakeStore.Load(kind, "tank"u8) != null, BakeStore.Load(kind, "ship"u8) != null), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void What_nobody_has_wanted_for_months_is_thrown_away()
    {
        Folder.Create();
        foreach (var days in new[] { 10, 100 })
        {
            var file = Path.Combine(Folder.FullName, $"{days} days");
            File.WriteAllText(file, "");
            File.SetLastAccessTimeUtc(file, DateTime.UtcNow.AddDays(-days));
        }
        // Saving an unrelated entry is what triggers the sweep of old files.
        BakeStore.Save(kind, "tank"u8, "light"u8);
        Assert.That(Folder.GetFiles().Where(file => file.Name.EndsWith("days")).Select(file => file.Name), Is.EqualTo(new[] { "10 days" }));
    }
}
