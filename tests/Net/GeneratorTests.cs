/*
 * Runs the two source generators on small pieces of code, in memory, and checks what they report
 * or produce. For NetGenerator, Compile puts the code into a compilation and returns the faults of
 * the generator apart from those of the compiler; AssertFault then looks for one fault and its
 * line. For CodeNumberGenerator, NumberOf returns the generated text, which is compared between
 * two sets of files.
 */
using Engine.Generator;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Tests.Net;

/// <summary>Mistakes in networked members are named in the author's own line, marked here with "// here".</summary>
public class GeneratorTests
{
    /// <summary>
    /// The runtime lists here the paths of all assemblies this test program can load, the engine
    /// among them, so the code under test can use the same ones.
    /// </summary>
    static readonly MetadataReference[] References =
    [
        .. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(path => MetadataReference.CreateFromFile(path)),
    ];

    /// <summary>
    /// Each member is put into a class Tank of its own. A handler with other types counts as
    /// missing: OnFire(float gun) doesn't serve Fire(int gun), and the message spells out the one
    /// that does.
    /// </summary>
    [TestCase("NET001", "[Sync] public partial System.DateTime Born { get; set; } // here", "DateTime cannot be sent")]
    [TestCase("NET001", "[Command] public partial void Drive(int[,] way); void OnDrive(int[,] way) { } // here", "cannot be sent")]
    [TestCase("NET004", "[TargetCall] public partial void Tell(int damage); void OnTell() { } // here", "Connection?")]
    [TestCase("NET005", "[Command] public partial void Fire(int gun, float power); // here", "void OnFire(int gun, float power)")]
    [TestCase("NET005", "[Command] public partial void Fire(int gun); void OnFire(float gun) { } // here", "void OnFire(int gun)")]
    [TestCase("NET006", "[Sync] public int Team { get; set; } // here", "must be partial")]
    [TestCase("NET008", "[Sync] public partial Tank Target { get; set; } // here", "Tank?")]
    [TestCase("NET009", "[Sync] public partial int Team { get; } // here", "setter")]
    public void A_mistake_in_a_member_is_named(string id, string member, string text) =>
        AssertFault(id, $"public partial class Tank : NetComponent\n{{\n    {member}\n}}", text);

    /// <summary>
    /// Here the code is a whole type. The mark stands where the fault belongs: at the class without
    /// the right base, at the inner type if the one around it is generic, or at the field.
    /// </summary>
    [TestCase("NET002", "public partial class Tank // here\n{\n    [Sync] public partial int Team { get; set; }\n}", "no NetComponent")]
    [TestCase("NET007", "public partial class Tank<T> : NetComponent // here\n{\n    [Sync] public partial int Team { get; set; }\n}", "generic")]
    [TestCase("NET007", "partial class Outer<T>\n{\n    [Wire] partial struct Order { } // here\n}", "Outer is generic")]
    [TestCase("NET009", "[Wire] public partial struct Order\n{\n    public readonly int Team; // here\n}", "setter")]
    public void A_mistake_in_a_type_is_named(string id, string code, string text) => AssertFault(id, code, text);

    [Test]
    public void Too_many_members_are_counted()
    {
        // Members N0 to N64. The fault is expected at the class, since no single member is to
        // blame.
        var members = Enumerable.Range(0, 65).Select(i => $"[Sync] public partial int N{i} {{ get; set; }}");
        AssertFault("NET003", $"public partial class Tank : NetComponent // here\n{{\n{string.Join("\n", members)}\n}}", "65");
    }

    [Test]
    public void Good_code_compiles_wherever_it_stands()
    {
        var (faults, errors) = Compile("""
            public enum Gear : ushort { Park }
            public abstract partial class Tank : NetComponent
            {
                [Sync] public virtual partial string? Name { get; protected set; }
                [Sync] internal partial Order[] Orders { get; private set; } = [];
                partial void OnOrdersChanged(Order[] a, Order[] b) { }

                [Wire] public partial record struct Order(Gear Gear, Tank? Target, string[] Words, byte[]? More);

                [Command] protected partial void Go(Order @event, Tank?[] others, char letter);
                protected abstract void OnGo(Order order, Tank?[] others, char letter);
            }
            public partial class HeavyTank : Tank
            {
                protected override void OnGo(Order order, Tank?[] others, char letter) { }

                public partial class Plate : NetComponent
                {
                    [ClientCall] public partial void Fall();
                    void OnFall() { }
                }
            }
            """);
        Assert.That(faults, Is.Empty);
        // These include warnings, so the generated code must compile without any.
        Assert.That(errors, Is.Empty);
    }

    /// <summary>
    /// Each case is compared with the same two files, A.cs and B.cs in /src. The flag says whether
    /// the number has to be equal.
    /// </summary>
    static IEnumerable<TestCaseData> Builds()
    {
        static TestCaseData Case(string name, bool isSame, params (string, string)[] files) => new TestCaseData(files, isSame).SetArgDisplayNames(name);
        // Folder and drive differ, names and text don't.
        yield return Case("in another folder", true, (@"D:\games\A.cs", "class A\n{\n}\n"), (@"D:\games\B.cs", "class B;\n"));
        yield return Case("with the line ends of Windows", true, ("/src/A.cs", "class A\r\n{\r\n}\r\n"), ("/src/B.cs", "class B;\r\n"));
        yield return Case("found in another order", true, ("/src/B.cs", "class B;\n"), ("/src/A.cs", "class A\n{\n}\n"));
        // A file below obj is made by the build and must not count.
        yield return Case("with notes of the build", true, ("/src/A.cs", "class A\n{\n}\n"), ("/src/B.cs", "class B;\n"), ("/src/obj/Info.cs", "// today"));
        // Any change to the text itself gives another number, as does a missing file.
        yield return Case("with a line more", false, ("/src/A.cs", "class A\n{\n    int a;\n}\n"), ("/src/B.cs", "class B;\n"));
        yield return Case("with another letter", false, ("/src/A.cs", "class A\n{\n}\n"), ("/src/B.cs", "class C;\n"));
        yield return Case("with a file less", false, ("/src/A.cs", "class A\n{\n}\n"));
    }

    [TestCaseSource(nameof(Builds))]
    public void The_number_of_an_assembly_is_that_of_its_code((string, string)[] files, bool isSame) =>
        Assert.That(NumberOf(files) == NumberOf(("/src/A.cs", "class A\n{\n}\n"), ("/src/B.cs", "class B;\n")), Is.EqualTo(isSame));

    static string NumberOf(params (string Path, string Text)[] files)
    {
        var code = CSharpCompilation.Create("Author", files.Select(static file => CSharpSyntaxTree.ParseText(file.Text, path: file.Path)), References);
        // Single also demands that the generator adds exactly one file. Its whole text stands for
        // the number, so two texts are equal only if the numbers are.
        return CSharpGeneratorDriver.Create(new CodeNumberGenerator()).RunGenerators(code).GetRunResult().GeneratedTrees.Single().ToString();
    }

    static void AssertFault(string id, string code, string text)
    {
        var (faults, _) = Compile(code);
        // Compares the whole list, so a second fault fails the test as well.
        Assert.That(faults.Select(fault => fault.Id), Is.EqualTo(new[] { id }));
        Assert.That(faults[0].GetMessage(), Does.Contain(text));
        var line = code.Split('\n').ToList().FindIndex(line => line.EndsWith("// here"));
        // Compile puts one line before the code, so all lines move down by one. A member in Tank
        // has index 2 in the code and is expected at 3.
        Assert.That(faults[0].Location.GetLineSpan().StartLinePosition.Line, Is.EqualTo(line + 1), "line");
    }

    static (IReadOnlyList<Diagnostic> Faults, IEnumerable<Diagnostic> Errors) Compile(string code)
    {
        // The usings and the namespace share a single line, on which the count in AssertFault
        // relies.
        var tree = CSharpSyntaxTree.ParseText("using Engine.Net; namespace Author;\n" + code, new CSharpParseOptions(LanguageVersion.CSharp14), "Author.cs");
        var before = CSharpCompilation.Create("Author", [tree], References,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable));
        // The generated files must be parsed with the same options as the author's, because a
        // compilation doesn't accept trees of different language versions.
        CSharpGeneratorDriver.Create([new NetGenerator().AsSourceGenerator()], parseOptions: (CSharpParseOptions)tree.Options)
            .RunGeneratorsAndUpdateCompilation(before, out var after, out var faults);
        // Asks the compilation that already contains the generated code, so mistakes in that code
        // show up too.
        return (faults, after.GetDiagnostics().Where(diagnostic => diagnostic.Severity >= DiagnosticSeverity.Warning));
    }
}
