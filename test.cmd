@echo off
rem Runs all tests and checks the formatting. Arguments go to dotnet test.
setlocal
call "%~dp0scripts\setup.cmd" || exit /b 1
cd /d "%~dp0"
dotnet test %* || exit /b 1
dotnet format whitespace --folder --verify-no-changes --exclude artifacts .cache
