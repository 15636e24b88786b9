using System.Text;

namespace Tests.Storage;

public class BakeStoreTests
{
    [GameTest]
    public void What_is_damaged_reads_as_absent()
    {
        var kind = $"test-{Guid.NewGuid():N}";
        Assert.That(BakeStore.Load(kind, "tank"u8), Is.Null);
        BakeStore.Save(kind, "tank"u8, "light"u8);
        Assert.That(Encoding.ASCII.GetString(BakeStore.Load(kind, "tank"u8)!), Is.EqualTo("light"));
        var file = Directory.GetFiles(Path.Combine(Folders.Cache, kind)).Single();
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.That(BakeStore.Load(kind, "tank"u8), Is.Null);
        Directory.Delete(Path.Combine(Folders.Cache, kind), recursive: true);
    }
}
