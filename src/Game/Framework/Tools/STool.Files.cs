using System.Text;
using System.Xml.Linq;

namespace Game.Framework.Tools;

/// <content>Text files. Unless a full path is asked for, they are in the folder of the game's data.</content>
public static partial class STool
{
    public static string DataPath => Application.Current.Folder + "/";

    public static string CurrentDirectory() => Environment.CurrentDirectory;

    /// <summary>What is before the last backslash.</summary>
    public static string PreviousDirectory(string path) => path[..Math.Max(0, path.LastIndexOf('\\'))];

    public static bool FileExist(string fileName) => File.Exists(DataPath + fileName);

    /// <summary>A file that is missing is made, and is empty.</summary>
    public static string ReadTextFile(string fName, Encoding? encoding = null)
    {
        if (!FileExist(fName))
            AppendTextFile(fName, "");
        return File.ReadAllText(DataPath + fName, encoding ?? Encoding.UTF8);
    }

    public static string ReadTextFullPath(string fullPath) => File.ReadAllText(fullPath);

    public static void WriteTextFile(string fName, string content) => WriteTextFileFullPath(DataPath, fName, content);

    public static void WriteTextFileFullPath(string fullPath, string fName, string content) => WriteTextFileFullPath(fullPath + fName, content);

    /// <summary>Whoever reads meanwhile, and whatever fails, finds the old file or the new one, but never half of it.</summary>
    public static void WriteTextFileFullPath(string fullPathName, string content)
    {
        MakeFolderOf(fullPathName);
        File.WriteAllText(fullPathName + ".part", content, Encoding.UTF8);
        File.Move(fullPathName + ".part", fullPathName, overwrite: true);
    }

    public static void AppendTextFile(string fName, string content)
    {
        MakeFolderOf(DataPath + fName);
        File.AppendAllText(DataPath + fName, content);
    }

    /// <summary>One element for each entry, in an element named "xml".</summary>
    public static string DicToXMLString(IEnumerable<KeyValuePair<string, string>> dic) =>
        new XElement("xml", dic.Select(entry => new XElement(entry.Key, entry.Value))).ToString();

    /// <exception cref="ArgumentException">A name is there twice.</exception>
    public static SortedDictionary<string, string> XMLToDic(string xml) =>
        new(XElement.Parse(xml).Elements().ToDictionary(element => element.Name.LocalName, element => element.Value), StringComparer.Ordinal);

    /// <summary>
    /// Reads a sheet of columns that are separated by tabs. Each field becomes a member, named after the first field of its row and its column.
    /// </summary>
    /// <param name="startKey">Its first line holds the names of the columns; the fifth line, if there is none with it.</param>
    /// <param name="endKey">Columns that follow it do not count.</param>
    /// <param name="filters">Columns to leave out.</param>
    public static JsonValue ReadTableFromTextFile(string fileName, string startKey, string endKey, params IReadOnlyCollection<string> filters)
    {
        var lines = ReadTextFile(fileName).Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        var start = Array.FindIndex(lines, line => line.Contains(startKey));
        if (start < 0)
            start = 4;
        var columns = UpTo(endKey, lines[start]).Split('\t');
        var table = new JsonValue();
        foreach (var row in lines.Skip(start + 1).Select(line => line.Split('\t')))
            for (var k = 1; k < columns.Length; k++)
                if (row[k] != "" && !filters.Contains(columns[k]))
                    table[row[0] + columns[k]] = row[k];
        return table;
    }

    static void MakeFolderOf(string file) => Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);

    static string UpTo(string key, string line) => line.IndexOf(key, StringComparison.Ordinal) is >= 0 and var at ? line[..(at + key.Length)] : line;
}
