#!/usr/bin/env python3
"""Builds the solution's projects on a Linux machine without a .NET SDK.

The C# compiler, its analyzers, the reference assemblies and the runtime come as packages from NuGet.
It reads the same project files as the SDK, as far as this solution uses them. What it builds lies where the SDK would put it.

    DOTNET_ROOT=FOLDER build_without_sdk.py [--quick] FOLDER_OR_SOLUTION   (--quick: without the analyzers, which look at the code's layout)
"""
import concurrent.futures
import filecmp
import glob
import io
import json
import os
import re
import shutil
import subprocess
import sys
import urllib.request
import xml.etree.ElementTree as xml
import zipfile

ROOT = os.path.dirname(os.path.dirname(os.path.abspath(__file__)))
PACKAGES = os.environ.get("NUGET_PACKAGES") or os.path.expanduser("~/.nuget/packages")
RUNTIME = "10.0.12"
COMPILER = ("microsoft.net.compilers.toolset", "5.9.0")
ANALYZERS = [("microsoft.codeanalysis.csharp.codestyle", "5.9.0"), ("microsoft.codeanalysis.netanalyzers", "10.0.401")]
REFERENCES = ("microsoft.netcore.app.ref", RUNTIME)
HOST = ("microsoft.netcore.app.host.linux-x64", RUNTIME)
SHARED = ("microsoft.netcore.app.runtime.linux-x64", RUNTIME)
HOME = os.environ["DOTNET_ROOT"]  # where the runtime is laid out as an installed one
FRAMEWORKS = ["net10.0", "net9.0", "net8.0", "net7.0", "net6.0", "net5.0", "netcoreapp3.1", "netstandard2.1", "netstandard2.0", "netstandard1.3"]
IMPLICIT = ["System", "System.Collections.Generic", "System.IO", "System.Linq", "System.Net.Http", "System.Threading", "System.Threading.Tasks"]
PLACE_OF_PROGRAM = b"c3ab8ff13720e8ad9047dd39466b3c8974e592c2fa383d4a3960714caef0c4f2"  # in the host's file, for the name of what it starts


def plain(tree):
    for element in tree.iter():
        element.tag = element.tag.split("}")[-1]
    return tree


# Packages

def source():
    with open(os.path.expanduser("~/.nuget/NuGet/NuGet.Config"), encoding="utf-8-sig") as file:
        index = next(add.get("value") for add in xml.parse(file).getroot().iter("add") if (add.get("value") or "").startswith("http"))
    with urllib.request.urlopen(index) as answer:
        return next(r["@id"].rstrip("/") for r in json.load(answer)["resources"] if r["@type"].startswith("PackageBaseAddress"))


def package(name, version):
    """The folder of a package, fetched if it isn't here."""
    folder = os.path.join(PACKAGES, name.lower(), version)
    if not os.path.isdir(folder):
        print(f"Fetching {name} {version}", flush=True)
        with urllib.request.urlopen(f"{source()}/{name.lower()}/{version}/{name.lower()}.{version}.nupkg") as answer:
            with zipfile.ZipFile(io.BytesIO(answer.read())) as content:
                content.extractall(folder + ".new")
        os.rename(folder + ".new", folder)
    return folder


def nearest(folder, frameworks):
    return next((path for path in (os.path.join(folder, f) for f in frameworks) if os.path.isdir(path)), None)


def needs(folder, frameworks):
    tree = plain(xml.parse(glob.glob(folder + "/*.nuspec")[0]).getroot())
    groups = {(g.get("targetFramework") or "").lower().replace(".netstandard", "netstandard"): g for g in tree.iter("group")}
    group = next((groups[f] for f in frameworks if f in groups), groups.get(""))
    for dependency in group if group is not None else []:
        yield dependency.get("id").lower(), re.match(r"[\[(]?([^,\])]+)", dependency.get("version")).group(1)


def closure(wanted, frameworks):
    """All packages behind the wanted ones, each in the highest version that one of them names."""
    found, waiting = {}, [(name.lower(), version) for name, version in wanted]
    number = lambda version: [int(part) for part in re.findall(r"\d+", version)]
    while waiting:
        name, version = waiting.pop()
        if name in found and number(found[name]) >= number(version):
            continue
        found[name] = version
        waiting += needs(package(name, version), frameworks)
    return found


# Projects

class Project:
    known = {}

    def __init__(self, folder):
        self.folder = folder
        file = glob.glob(folder + "/*.csproj")[0]
        self.name = os.path.splitext(os.path.basename(file))[0]
        trees = [plain(xml.parse(path).getroot()) for path in (ROOT + "/Directory.Build.props", file, ROOT + "/Directory.Build.targets")]
        self.properties, self.items = {"Configuration": "Release", "MSBuildProjectName": self.name, "AssemblyName": self.name, "RootNamespace": self.name}, []
        for tree in trees:
            for group in tree:
                if self.holds(group):
                    for element in filter(self.holds, group):
                        if group.tag == "PropertyGroup":
                            self.properties[element.tag] = self.filled(element.text or "")
                        else:
                            self.items.append(element)
        self.assembly, self.framework = self["AssemblyName"], self["TargetFramework"]
        self.frameworks = FRAMEWORKS[FRAMEWORKS.index(self.framework):]
        self.out = f"{folder}/bin/Release/{self.framework}"
        self.work = f"{folder}/obj/without-sdk"
        self.dll = f"{self.out}/{self.assembly}.dll"
        self.face = f"{self.work}/ref/{self.assembly}.dll"  # changes only when something does that others could see
        self.program = self["OutputType"] == "Exe" or self["IsTestProject"] == "true"
        projects = [(Project.of(os.path.dirname(os.path.normpath(os.path.join(folder, i.get("Include"))))), i) for i in self.all("ProjectReference")]
        self.references = [p for p, i in projects if i.get("ReferenceOutputAssembly") != "false"]
        self.generators = [p for p, i in projects if i.get("OutputItemType") == "Analyzer"]
        versions = {v.get("Include"): v.get("Version") for v in plain(xml.parse(ROOT + "/Directory.Packages.props").getroot()).iter("PackageVersion")}
        self.packages = [(i.get("Include"), versions[i.get("Include")]) for i in self.all("PackageReference")]
        if self.framework != FRAMEWORKS[0]:
            self.packages.append(("NETStandard.Library", "2.0.3"))

    @staticmethod
    def of(folder):
        return Project.known.get(folder) or Project.known.setdefault(folder, Project(folder))

    def __getitem__(self, name):
        return self.properties.get(name, "")

    def filled(self, text):
        return re.sub(r"\$\((\w+)\)", lambda match: self[match.group(1)], text)

    def holds(self, element):
        sides = re.match(r"\s*'([^']*)'\s*(==|!=)\s*'([^']*)'\s*$", self.filled(element.get("Condition") or "'' == ''"))
        return (sides.group(1) == sides.group(3)) == (sides.group(2) == "==")

    def all(self, tag):
        return [item for item in self.items if item.tag == tag and item.get("Include")]

    def behind(self):
        """This project's references and theirs, the lowest first."""
        found = []
        for project in self.references:
            found += [p for p in project.behind() + [project] if p not in found]
        return found

    def wanted(self):
        return [p for project in self.behind() if project.framework == self.framework for p in project.packages] + self.packages

    def files(self, pattern):
        return [f for f in sorted(glob.glob(f"{self.folder}/{pattern}", recursive=True)) if os.path.isfile(f) and not re.match(r"(bin|obj)/", os.path.relpath(f, self.folder))]

    def libraries(self):
        """What the packages bring, less what the runtime has itself."""
        for name, version in closure(self.wanted(), self.frameworks).items():
            folder = package(name, version)
            place = nearest(folder + "/ref", self.frameworks) or nearest(folder + "/lib", self.frameworks) or (name == "netstandard.library" and folder + "/build/netstandard2.0/ref")
            yield from (f for f in glob.glob(f"{place}/*.dll") if self.framework != FRAMEWORKS[0] or os.path.basename(f) not in OWN)

    def usings(self):
        for name in IMPLICIT if self["ImplicitUsings"] == "enable" else []:
            yield f"global using {name};"
        for item in self.all("Using"):
            static, alias = "static " if item.get("Static") else "", f"{item.get('Alias')} = " if item.get("Alias") else ""
            yield f"global using {static}{alias}{item.get('Include')};"

    def about(self):
        for item in self.all("InternalsVisibleTo"):
            yield f'[assembly: System.Runtime.CompilerServices.InternalsVisibleTo("{item.get("Include")}")]'
        version = self["Version"]
        yield f'[assembly: System.Reflection.AssemblyVersion("{version}.0")]'
        yield f'[assembly: System.Reflection.AssemblyInformationalVersion("{version}")]'
        yield '[assembly: System.Runtime.Versioning.TargetFramework("%s")]' % (".NETStandard,Version=v2.0" if "standard" in self.framework else ".NETCoreApp,Version=v10.0")

    def compile(self, quick):
        os.makedirs(self.work + "/ref", exist_ok=True)
        os.makedirs(self.out, exist_ok=True)
        modern = self.framework == FRAMEWORKS[0]
        sources = self.files("**/*.cs")
        resources = [f for item in self.all("EmbeddedResource") for f in self.files(item.get("Include"))]
        write(f"{self.work}/Usings.cs", "// <auto-generated/>\n" + "\n".join(sorted(set(self.usings()))))
        write(f"{self.work}/About.cs", "// <auto-generated/>\n" + "\n".join(self.about()))
        write(f"{self.work}/build.globalconfig", "is_global = true\n" + "".join(f"build_property.{n} = {v}\n" for n, v in {
            "TargetFramework": self.framework, "TargetFrameworkIdentifier": ".NETCoreApp" if modern else ".NETStandard", "TargetFrameworkVersion": "v10.0" if modern else "v2.0",
            "EnforceExtendedAnalyzerRules": self["EnforceExtendedAnalyzerRules"], "_SupportedPlatformList": "Linux,macOS,Windows",
            "RootNamespace": self["RootNamespace"], "ProjectDir": self.folder + "/", "EffectiveAnalysisLevelStyle": "10.0"}.items()))
        references = [p.face for p in self.behind()] + list(self.libraries()) + (glob.glob(package(*REFERENCES) + "/ref/net10.0/*.dll") if modern else [])
        analyzers = [p.dll for p in self.generators] + (glob.glob(package(*REFERENCES) + "/analyzers/dotnet/cs/*.dll") if modern else [])
        if not quick:
            analyzers += [d for a in ANALYZERS for d in glob.glob(package(*a) + "/analyzers/dotnet/cs/*.dll")]
        symbols = ["TRACE", "RELEASE"] + (["NET", "NETCOREAPP", "NET10_0"] + [f"NET{v}_0_OR_GREATER" for v in range(5, 11)] if modern else ["NETSTANDARD", "NETSTANDARD2_0"])
        lines = [f"-out:{self.dll}", f"-refout:{self.face}.new", f"-target:{'exe' if self.program else 'library'}", "-nologo", "-nostdlib+", "-optimize+", "-deterministic+", "-debug:portable",
                 "-utf8output", "-fullpaths", "-warnaserror+", f"-warn:{10 if modern else 4}", f"-langversion:{self['LangVersion']}", f"-nullable:{self['Nullable']}",
                 f"-nowarn:1701;1702;EnableGenerateDocumentationFile;{self['NoWarn'].strip(';')}", f"-define:{';'.join(symbols)}",
                 f"-analyzerconfig:{ROOT}/.editorconfig", f"-analyzerconfig:{self.work}/build.globalconfig"]
        lines += ["-unsafe+"] if self["AllowUnsafeBlocks"] == "true" else []
        lines += [f"-doc:{self.out}/{self.assembly}.xml"] if self["GenerateDocumentationFile"] == "true" else []
        lines += [f"-resource:{f},{self['RootNamespace']}.{os.path.relpath(f, self.folder).replace('/', '.')}" for f in resources]
        lines += [f"-reference:{r}" for r in references] + [f"-analyzer:{a}" for a in analyzers]
        sources += [f"{self.work}/Usings.cs", f"{self.work}/About.cs"]
        lines += sources
        order = "\n".join(f'"{line}"' for line in lines)
        # What is newer than the last build: the sources, what they refer to, or the order itself (a file is gone, or the analyzers come in).
        inputs = sources + resources + references + analyzers + [f"{ROOT}/.editorconfig"]
        if read(f"{self.work}/order.rsp") == order and os.path.exists(self.dll) and all(os.path.getmtime(i) <= os.path.getmtime(self.dll) for i in inputs):
            return None
        write(f"{self.work}/order.rsp", "")  # until it has worked
        write(f"{self.work}/order.new", order)
        for old in glob.glob(f"{self.out}/{self.assembly}.*"):  # a compiler may still hold it open
            os.remove(old)
        server = ["-shared:" + os.environ["COMPILER_SERVER"]] if "COMPILER_SERVER" in os.environ else []  # one that was started by hand, to save time
        done = subprocess.run([compiler(), *server, "-noconfig", f"@{self.work}/order.new"], capture_output=True, text=True, env=environment())
        if done.returncode != 0:
            return "\n".join(sorted(set(done.stdout.splitlines()))) or done.stderr or "The compiler failed."
        write(f"{self.work}/order.rsp", order)
        os.utime(self.dll)
        if not os.path.exists(self.face) or not filecmp.cmp(self.face, self.face + ".new", shallow=False):
            os.replace(self.face + ".new", self.face)
        return None

    def complete(self):
        """Lays beside a program all that it needs to run."""
        for project in self.behind():
            for file in (project.dll, project.dll[:-3] + "pdb"):
                renew(file, self.out)
            if project.program:
                program(project.assembly, project, self.out)
        for name, version in closure(self.wanted(), self.frameworks).items():
            folder = package(name, version)
            for file in [f for f in glob.glob(f"{nearest(folder + '/lib', self.frameworks)}/*.dll") if os.path.basename(f) not in OWN] + glob.glob(folder + "/runtimes/linux-x64/native/*") + glob.glob(folder + "/build/net8.0/*.dll"):
                renew(file, self.out)
        for item in [i for p in self.behind() + [self] for i in p.all("Content")]:
            origin = os.path.normpath(f"{ROOT}/src/Clatterfield/{item.get('Include').split('**')[0]}")
            subprocess.run(["rsync", "-a", "--delete", origin + "/", f"{self.out}/{item.get('LinkBase')}/"], check=True) if shutil.which("rsync") else \
                shutil.copytree(origin, f"{self.out}/{item.get('LinkBase')}", dirs_exist_ok=True)
        program(self.assembly, self, self.out)
        if self["IsTestProject"] == "true":
            libraries = list(self.libraries()) + glob.glob(package(*REFERENCES) + "/ref/net10.0/*.dll") + glob.glob(self.out + "/NUnit3.TestAdapter.dll")
            done = subprocess.run([compiler(), "-noconfig", "-nologo", f"-out:{self.out}/TestRunner.dll", f"{ROOT}/.ci/TestRunner.cs"] + [f"-reference:{r}" for r in libraries],
                                  capture_output=True, text=True, env=environment())
            if done.returncode != 0:
                sys.exit(done.stdout)
            program("TestRunner", self, self.out)


def read(path):
    if not os.path.exists(path):
        return None
    with open(path, encoding="utf-8") as file:
        return file.read()


def write(path, text):
    if read(path) != text:
        with open(path, "w", encoding="utf-8") as file:
            file.write(text)


def renew(file, folder):
    target = os.path.join(folder, os.path.basename(file))
    if not os.path.exists(target) or os.path.getmtime(target) != os.path.getmtime(file) or os.path.getsize(target) != os.path.getsize(file):
        shutil.copy2(file, target)


# Running

def environment():
    return {**os.environ, "DOTNET_gcServer": "0", "DOTNET_TieredPGO": "0"}


RUNTIME_SETTINGS = {"ServerGarbageCollector": "System.GC.Server", "TieredPGO": "System.Runtime.TieredPGO"}


def program(assembly, project, folder):
    """The native program that starts an assembly."""
    with open(package(*HOST) + "/runtimes/linux-x64/native/apphost", "rb") as file:
        host = file.read()
    name = f"{assembly}.dll".encode()
    host = host.replace(PLACE_OF_PROGRAM, name + bytes(len(PLACE_OF_PROGRAM) - len(name)))
    path = os.path.join(folder, assembly)
    if not os.path.exists(path):
        with open(path + ".new", "wb") as file:
            file.write(host)
        os.chmod(path + ".new", 0o755)
        os.rename(path + ".new", path)
    properties = {"System.GC.Server": False} if project is None else {key: project[name] == "true" for name, key in RUNTIME_SETTINGS.items() if project[name]}
    write(os.path.join(folder, assembly + ".runtimeconfig.json"), json.dumps({"runtimeOptions": {
        "tfm": "net10.0", "framework": {"name": "Microsoft.NETCore.App", "version": "10.0.0"}, "configProperties": properties}}, indent=2))


def compiler():
    return package(*COMPILER) + "/tasks/netcore/bincore/csc"


def install():
    """Lays out the runtime, and gives the compiler its program."""
    framework, resolver = f"{HOME}/shared/Microsoft.NETCore.App/{RUNTIME}", f"{HOME}/host/fxr/{RUNTIME}"
    if not os.path.isdir(framework):
        runtime = package(*SHARED) + "/runtimes/linux-x64"
        os.makedirs(resolver, exist_ok=True)
        shutil.copy(runtime + "/native/libhostfxr.so", resolver)
        shutil.copytree(runtime + "/native", framework + ".new", dirs_exist_ok=True)
        shutil.copytree(runtime + "/lib/net10.0", framework + ".new", dirs_exist_ok=True)
        os.rename(framework + ".new", framework)
    for assembly in ("csc", "VBCSCompiler"):  # the second is the server that stays warm
        if not os.path.exists(f"{os.path.dirname(compiler())}/{assembly}"):
            program(assembly, None, os.path.dirname(compiler()))


OWN = {os.path.basename(f) for f in glob.glob(package(*REFERENCES) + "/ref/net10.0/*.dll")}


def main():
    quick = "--quick" in sys.argv
    folder = next(word for word in sys.argv[1:] if word != "--quick")
    folders = [os.path.dirname(p.get("Path")) for p in xml.parse(folder).getroot().iter("Project")] if folder.endswith(".slnx") else [folder]
    wanted = [Project.of(os.path.abspath(folder)) for folder in folders]
    install()
    waiting = []
    for project in wanted:
        for part in project.behind() + [project]:
            waiting += [p for p in part.generators + [part] if p not in waiting]
    done, failed = set(), False
    with concurrent.futures.ThreadPoolExecutor() as pool:
        running = {}
        while (waiting or running) and not failed:
            for project in [p for p in waiting if all(q in done for q in p.behind() + p.generators)]:
                waiting.remove(project)
                running[pool.submit(project.compile, quick)] = project
            for future in concurrent.futures.wait(running, return_when=concurrent.futures.FIRST_COMPLETED).done:
                project = running.pop(future)
                if errors := future.result():
                    print(errors)
                    failed = True
                done.add(project)
    if failed:
        sys.exit(1)
    for project in wanted:
        if project.program:
            project.complete()


main()
