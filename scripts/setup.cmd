@echo off
rem Called by play.cmd and test.cmd: checks for the tools, and bakes what changed.
where /q dotnet || (echo Please install the .NET 10 SDK: winget install Microsoft.DotNet.SDK.10& exit /b 1)
if not exist "%~dp0..\.cache\fonts" where /q npm || (echo Please install npm, which fetches the fonts: winget install OpenJS.NodeJS.LTS& exit /b 1)
dotnet run --project "%~dp0..\src\Baker"
exit /b %errorlevel%
