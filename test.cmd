@echo off
rem Builds everything and runs all tests.
cd /d "%~dp0"
where dotnet >nul 2>nul || (echo The .NET SDK 10 is missing: https://dotnet.microsoft.com/download & exit /b 1)
dotnet build Clatterfield.slnx -c Release -v q -clp:NoSummary || exit /b 1
dotnet test tests -c Release --no-build %*
